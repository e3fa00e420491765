/*
 * Walks the registry from the first slide to the last against a mocked Relay environment. The
 * first group of cases checks which names may go on, the second that a name survives a lost
 * mutation and can be sent again. Both run for a first naming and for a renaming, which differ
 * only in whether the page gets a petName.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { EGG_LEVELS, PET_NAME_LIMIT, PET_NAME_PRICE, PET_RENAME_PRICE } from '#/rules';
import '#/locales/i18n';
import { analyticsHub } from '#/app/analytics/analyticsHub';
import { navigationRef } from '#/app/routes/navigationRef';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { PetRegistrationPage } from './PetRegistrationPage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Puts the couple into the store. The page under test reads with store-only, so it would have no
 * pet without this query having been answered before.
 */
function Couple() {
  useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return null;
}
const ShopPage = () => (
  <Suspense>
    <Couple />
  </Suspense>
);

/**
 * Starts on another page, answers its query and only then goes to the registry, in the order that
 * the store needs. The returned answer resolves whichever operation is the latest at that moment,
 * so it serves for mutations as well.
 */
const open = async (petName?: string) => {
  const server = await showPage({ ShopPage, page: PetRegistrationPage });
  const answer = () =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          // CA and 2 come back in the tracked event below, joined as CA2 and as EGG_LEVELS + 2.
          PetNode: () => ({
            id: 'pet',
            petNumber: 'CA',
            evolutionStatus: 2,
            activeCouplePetSkin: null,
          }),
          SpriteDetail: () => ({
            columns: 1,
            rows: 1,
            width: 9,
            height: 9,
            animations: { basic: [0] },
          }),
        }),
      ),
    );
  await answer();
  await act(async () => navigationRef.dispatch(CommonActions.navigate('page', { petName })));
  await act(async () => jest.advanceTimersByTimeAsync(100));
  return { server, answer };
};
const type = (text: string) =>
  act(async () => {
    fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  });
const isNextReady = () =>
  !(screen.getByRole('button', { name: "That's the one!" }) as HTMLButtonElement).disabled;

// Spaces around a name don't count: three blanks are an error, and "Momo " is still the old name,
// which blocks the button without an error. The limit itself is allowed, one character more isn't.
test.each([
  { petName: undefined, typed: ' Momo ', isReady: true, hasError: false },
  { petName: undefined, typed: '   ', isReady: false, hasError: true },
  { petName: undefined, typed: '너'.repeat(PET_NAME_LIMIT), isReady: true, hasError: false },
  { petName: undefined, typed: '너'.repeat(PET_NAME_LIMIT + 1), isReady: false, hasError: true },
  { petName: 'Momo', typed: 'Momo ', isReady: false, hasError: false },
  { petName: 'Momo', typed: 'Momi', isReady: true, hasError: false },
])('"$typed" in place of $petName', async ({ petName, typed, isReady, hasError }) => {
  await open(petName);
  await press('button', 'Yes, we did!');
  // Makes sure that the text of the row replaces a different one, as React fires no change for a
  // value that the field already has.
  await type('x');
  await type(typed);
  expect(isNextReady()).toBe(isReady);
  expect(screen.queryByText(`Please use up to ${PET_NAME_LIMIT} characters`) !== null).toBe(
    hasError,
  );
});

test.each([
  { petName: undefined, mutation: 'PetNamingMutation', price: PET_NAME_PRICE },
  { petName: 'Momo', mutation: 'PetRenameMutation', price: PET_RENAME_PRICE },
])('a lost $mutation keeps the name, and a second press sends it anew', async (row) => {
  const track = jest.spyOn(analyticsHub, 'track').mockReset();
  const { server, answer } = await open(row.petName);
  await press('button', 'Yes, we did!');
  await type(' Nori');
  await press('button', "That's the one!");
  await act(async () => jest.advanceTimersByTimeAsync(100));
  await press('button', 'Yes, we did!');
  // Comes while the first request is still unanswered. The single tracked event expected below
  // shows that this press must not register a second time.
  await press('button', 'Yes, we did!');
  const { request } = server.getMostRecentOperation();
  // Typed with a leading space, the name has to be sent without it.
  expect([request.node.params.name, request.variables.input]).toEqual([
    row.mutation,
    { petName: 'Nori' },
  ]);
  // Compares the whole list of calls, so an event too many fails the test just as a wrong price
  // does.
  expect(track.mock.calls.map(([{ event }]) => event.properties)).toEqual([
    {
      have_ever_changed_pet_name: row.petName !== undefined,
      purchase_price: row.price,
      couple_pet_level: 'CA2',
      couple_pet_level_number: EGG_LEVELS + 2,
    },
  ]);

  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  await act(async () => within(screen.getByRole('alertdialog')).getByRole('button').click());
  // Other operations may be pending after the failure. They are answered first, so that the latest
  // one after the next press is the repeated mutation.
  while (server.getAllOperations().length) await answer();
  await press('button', 'Yes, we did!');
  await answer();
  // Finding the text isn't enough, since a slide that isn't in turn may hold it too. No inert
  // ancestor means that the last slide is the active one.
  expect(screen.getByText(/Take good care of NoriNub/).closest('[inert]')).toBeNull();
});

/*
 * Plays the ad row of the shop through a mock Relay server and faked ad events. `open` brings the
 * page to an offered reward, and each test then takes it, loses its answer or leaves. The order of
 * answers matters, since each one goes to the latest operation.
 */
import { act, cleanup, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { useLazyLoadQuery } from 'react-relay';
import { MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { AD_PEBBLES, ADS_A_DAY } from '#/rules';
import '#/locales/i18n';
import { NoAnswerError } from '#/app/errors/failures';
import { emptyUserStores } from '#/app/session/createUserStore';
import { press, showPage } from '#/app/showPage.testing';
import { coupleQuery } from '#/operations/couple/Couple';
import { tellOfAd } from '#/platform/ads.testing';
import { RewardAdOrganizer } from './RewardAdOrganizer';

jest.mock('#/platform/ads', () => jest.requireActual('#/platform/ads.testing'));

function ShopPage() {
  return (
    <Suspense>
      <Shop />
    </Suspense>
  );
}

function Shop() {
  useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return <RewardAdOrganizer currentScreen="ShopPage" />;
}

const open = async () => {
  // The ad count lives in a store outside the component and stays fresh for minutes. Left over
  // from another test, it would keep the page from asking for it.
  emptyUserStores();
  const server = await showPage({ ShopPage });
  const answer = (pebble: number, remainAdRewardCount = 7) =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          CoupleNode: () => ({ id: 'couple', status: 'CONNECTED', pebble }),
          UserStatusNode: () => ({ remainAdRewardCount }),
        }),
      ),
    );
  // The first answer is for the couple, without which the row is not mounted. The second is for
  // the ad count that the mounted row asks for.
  await answer(100);
  await answer(100);
  await press('button', `7 / ${ADS_A_DAY}`);
  await tellOfAd({ type: 'opened' });
  await tellOfAd({ type: 'earned' });
  return { server, answer };
};

test('a watched ad brings pebbles and is counted once, whatever else arrives', async () => {
  const { answer } = await open();
  await press('button', 'OK');
  const next = screen.getByRole('button', { name: `6 / ${ADS_A_DAY}` });
  // Its pebbles would be taken for those that are still on their way.
  expect(next).toHaveProperty('ariaDisabled', 'true');
  await answer(100 + AD_PEBBLES);
  expect(screen.getByRole('button', { name: `6 / ${ADS_A_DAY}` })).toBe(next);
  expect(next).not.toHaveProperty('ariaDisabled', 'true');
});

// The count was 7 when the reward was taken. A recount of 7 means the server missed the request,
// so the popup returns; 6 differs from 7, so it was counted and nothing is owed.
test.each([
  { left: 7, way: 'a request', offers: 1 },
  { left: 6, way: 'an answer', offers: 0 },
])('a reward for which $way got lost is offered $offers times more', async ({ left, offers }) => {
  globalThis.fetch = async () => ({ ok: true }) as Response;
  const { server, answer } = await open();
  await press('button', 'OK');
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  await press('button', 'OK');
  await answer(100, left);
  expect(screen.queryAllByRole('dialog', { name: "You've got pebbles!" })).toHaveLength(offers);
});

test('whoever leaves before the reward is taken has it all the same', async () => {
  globalThis.fetch = async () => ({ ok: true }) as Response;
  const { server, answer } = await open();
  cleanup();
  const latest = () => server.getMostRecentOperation().request.node.params.name;
  expect(latest()).toBe('UserGetAdRewardMutation');
  await act(async () => server.rejectMostRecentOperation(new NoAnswerError('offline')));
  // This answers the recount with 7 again. With the popup gone, the reward is sent a second time
  // without being offered.
  await answer(100);
  expect(latest()).toBe('UserGetAdRewardMutation');
});

/*
 * Renders a room from made-up query data and checks which pictures come out, in what order and how
 * faint. The data passes from a mock Relay environment through the query into Room, which turns
 * the items into entries for PetSpace; look then reads the images back from the document. A case
 * hands look a function from entries to props, since fragment keys exist only once the query has
 * been read.
 */
import { render } from '@testing-library/react';
import { RelayEnvironmentProvider, useLazyLoadQuery } from 'react-relay';
import { createMockEnvironment, MockPayloadGenerator } from 'relay-test-utils';
import type { ObjetThemeQuery } from '#/__generated__/ObjetThemeQuery.graphql';
import { objetThemeQuery } from '#/operations/objet/Objet';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { PetSpace, type PositionEntry } from './PetSpace';

jest.mock('#/assets/images/defaultObjets/floor.png', () => ({ uri: 'floor' }));

/**
 * The typename selects the member of the image union, and with it whether url or spriteDetail is
 * in the answer.
 */
const still = (url: string) => ({ __typename: 'ObjetItemCommonImageSubset', url });
const sheet = { width: 400, height: 100, columns: 4, rows: 1, fps: 4, animations: { basic: [0] } };

/** In another order than the room draws them. */
const items = [
  { id: '1', position: 'LEFT_FRONT_SMALL', image: still('table') },
  {
    id: '2',
    position: 'CARPET',
    image: { __typename: 'ObjetItemCommonSpriteSubset', spriteDetail: { source: 'cat', ...sheet } },
  },
  { id: '3', position: 'WALL_PAPER', image: still('wall') },
  { id: '4', position: 'CARPET', image: still('second carpet') },
  { id: '5', position: 'SPECIAL', image: { __typename: 'ObjetItemSpecialDisabledImageSubset' } },
];

type Room = Omit<Parameters<typeof PetSpace>[0], 'fragmentKeys'>;
type Choose = (entries: PositionEntry[]) => Room & { fragmentKeys?: PositionEntry[] };

function Room({ choose }: { choose: Choose }) {
  const { objetTheme } = useLazyLoadQuery<ObjetThemeQuery>(objetThemeQuery, { id: 'theme' });
  const entries = (objetTheme?.items ?? []).map((item) => ({
    position: item.position,
    fragmentKey: item,
  }));
  // What choose returns is spread last, so a case can replace the entries themselves, as the one
  // with an empty list does.
  return <PetSpace fragmentKeys={entries} {...choose(entries)} />;
}

/** What the room shows, from the back to the front, with how faint it is. */
const look = (choose: Choose = () => ({})) => {
  const environment = createMockEnvironment();
  // Both queue calls have to come before render, so that the query finds its answer waiting and
  // the pictures can be read right afterwards.
  environment.mock.queuePendingOperation(objetThemeQuery, { id: 'theme' });
  environment.mock.queueOperationResolver((operation) =>
    MockPayloadGenerator.generate(operation, { ObjetThemeNode: () => ({ items }) }),
  );
  const { container } = render(
    <RelayEnvironmentProvider environment={environment}>
      <PairloThemeProvider>
        <Room choose={choose} />
      </PairloThemeProvider>
    </RelayEnvironmentProvider>,
  );
  return [...container.querySelectorAll('img')].map((picture) => {
    // Opacity multiplies through nested boxes: a picture in a box at 0.3 within a box at 1 gives
    // 0.3. A box that sets none counts as 1.
    let opacity = 1;
    for (let box = picture.parentElement; box; box = box.parentElement)
      opacity *= Number(getComputedStyle(box).opacity || 1);
    const name = picture.getAttribute('src');
    return opacity < 1 ? `${name} at ${opacity}` : name;
  });
};

test('draws each position once, from the back to the front, and only what is owned', () => {
  // Five items give three pictures, as the second carpet loses to the first and the SPECIAL one
  // has neither url nor sprite; the default floor is the fourth.
  expect(look()).toEqual(['wall', 'floor', 'cat', 'table']);
  expect(look(() => ({ fragmentKeys: [] }))).toEqual(['floor']);
});

/**
 * PetSpace gives its default floor no status, so it keeps full strength while the others fade.
 */
const faint = ['wall at 0.3', 'floor', 'cat at 0.3', 'table at 0.3'];

test.each<{ edited: string; choose: Choose; shown: string[] }>([
  {
    edited: 'a position with something new',
    // Entries keep the order of items, so the first is the table. Tried at CARPET, it replaces the
    // cat and shows twice: in full there, at 0.3 in its own place.
    choose: ([table]) => ({
      editingObjetPosition: 'CARPET',
      editingObjetFragmentKey: table?.fragmentKey,
    }),
    shown: ['wall at 0.3', 'floor', 'table', 'table at 0.3'],
  },
  {
    edited: 'a position that is cleared',
    // Without a key the edited place counts as emptied, so the table goes.
    choose: () => ({ editingObjetPosition: 'LEFT_FRONT_SMALL' }),
    shown: faint.slice(0, 3),
  },
  {
    edited: 'a position that the room does not have',
    // No entry has this position, so the key is not drawn, yet the rest still fades.
    choose: ([table]) => ({
      editingObjetPosition: 'LEFT_WALL',
      editingObjetFragmentKey: table?.fragmentKey,
    }),
    shown: faint,
  },
])('puts $edited before a faint room', ({ choose, shown }) => {
  expect(look(choose)).toEqual(shown);
});

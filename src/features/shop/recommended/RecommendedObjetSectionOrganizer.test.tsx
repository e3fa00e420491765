/*
 * Renders the recommended section inside a Suspense boundary, answers its Relay operations with
 * mock data and reads back the text of the buttons on the page. The themes passed to `show` become
 * the edges of the answer, and each piece gets defaults that its own fields override. The draw is
 * kept in a store that outlives a single test, so it is cleared before each one, and a test that
 * needs a certain draw has to set it before it calls `show`.
 */
import { act, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { MockPayloadGenerator } from 'relay-test-utils';
import '#/locales/i18n';
import { showPage } from '#/app/showPage.testing';
import { RecommendedObjetSectionOrganizer } from './RecommendedObjetSectionOrganizer';
import { useRecommendedObjetsStore } from './useRecommendedObjets';

type Piece = { title: string; hasOwned?: boolean; position?: string };

function Page() {
  return (
    <Suspense>
      <RecommendedObjetSectionOrganizer />
    </Suspense>
  );
}

const show = async (themes: { eventType: string; items: Piece[] }[]) => {
  const server = await showPage({ Page });
  const answer = () =>
    act(async () =>
      server.resolveMostRecentOperation((operation) =>
        MockPayloadGenerator.generate(operation, {
          CoupleNode: () => ({ pebble: 30 }),
          ObjetThemeConnection: () => ({
            edges: themes.map(({ eventType, items }) => ({
              node: {
                eventType,
                items: items.map((piece) => ({
                  id: piece.title,
                  hasOwned: false,
                  position: 'SOFA',
                  price: 30,
                  ...piece,
                })),
              },
            })),
          }),
        }),
      ),
    );
  // The first answer is unconditional, so a page that sends no operation fails here. The loop then
  // goes on until nothing is pending, because an answer can lead to further operations.
  await answer();
  while (server.getAllOperations().length > 0) await answer();
};

const shown = () => screen.queryAllByRole('button').map(({ textContent }) => textContent);
const piece = (title: string, changes = {}): Piece => ({ title, ...changes });
const three = ['Lamp', 'Rug', 'Sofa'].map((title) => piece(title));

beforeEach(() => useRecommendedObjetsStore.setState({ selectedIndexes: null }));

test('recommends what the couple lacks of the themes that are always on sale', async () => {
  await show([
    { eventType: 'LIMITED', items: [piece('Shell')] },
    {
      eventType: 'NORMAL',
      items: [...three, piece('Chair', { hasOwned: true }), piece('Gift', { position: 'SPECIAL' })],
    },
  ]);
  // Four pieces are left after the filters, and Chair is owned, so the draw must take the other
  // three. Their order is random, hence the sort. Each text is the title with the price 30 behind
  // it.
  expect(shown().sort()).toEqual(['Lamp30', 'Rug30', 'Sofa30']);
});

// With Lamp owned only two candidates remain, so the draw comes back empty. With the draw [0, 1,
// 7] a list of three has nothing at 7, and two finds out of three count as none.
test.each([
  { why: 'two pieces are missing', drawn: null, isLampOwned: true },
  { why: 'the catalogue has become shorter since the draw', drawn: [0, 1, 7], isLampOwned: false },
])('recommends nothing when $why', async ({ drawn, isLampOwned }) => {
  useRecommendedObjetsStore.setState({ selectedIndexes: drawn });
  const [lamp, ...others] = three;
  await show([
    { eventType: 'NORMAL', items: [{ ...lamp, title: 'Lamp', hasOwned: isLampOwned }, ...others] },
  ]);
  expect(shown()).toEqual([]);
});

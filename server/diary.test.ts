/*
 * Plays the diary as two partners do, through requests: drawing until nothing is left to draw,
 * drawing with too few pebbles, and choosing the page on the wall. Mina acts in most steps, while
 * Jun listens for the pushes and reads the shared state, which shows that a change reaches both.
 * Expected levels, chapters and pebbles are worked out from the rules, so the tests follow when
 * those change.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import {
  DIARY_MAX_LEVEL,
  DIARY_MAX_PER_SECTION,
  DIARY_SUPPORT_SECTION,
  DRAW_DIARY_PRICE,
} from '../src/rules.ts';
import { type Phone, post, type Server, serverTest } from './testing.ts';

const draw = (phone: Phone) =>
  phone.ask(`mutation {
    drawDiary {
      openedNewChapterNumber
      couple { pebble }
      diary { id chapterNumber orderNumber level isNew }
    }
  }`);

const PAGES = DIARY_SUPPORT_SECTION * DIARY_MAX_PER_SECTION;

/** Each partner brings as many pebbles. */
const richCouple = async ({ url, couple }: Server, pebbles: number) => {
  // Has to come before couple(), because the setting counts for new couples. With 1 pebble here,
  // the purse of the two holds 2.
  await post(`${url}/test/settings`, { newCouplePebbles: pebbles });
  return couple();
};

serverTest('the diary opens chapter by chapter, until every page is unique', async (server) => {
  // Each draw raises one page by one level, so this many draws bring all of them exactly to the
  // highest.
  const draws = PAGES * DIARY_MAX_LEVEL;
  // One partner's share pays for all the draws. The other half remains, so the refusal at the end
  // can't be due to a lack of pebbles.
  const each = draws * DRAW_DIARY_PRICE;
  const { mina, jun } = await richCouple(server, each);
  // Listens before the first draw, because the push that is looked at below is the one with the
  // balance after a single draw.
  await jun.listen();

  const levels = new Map<string, number>();
  const opened: number[] = [];
  for (let count = 1; count <= draws; count += 1) {
    const { openedNewChapterNumber, couple, diary } = (await draw(mina)).data.drawDiary;
    const place = `${diary.chapterNumber}.${diary.orderNumber}`;
    // The first chapter is open from the start and never reported, hence the 1: with [2, 3]
    // opened, three chapters are there.
    const chaptersBefore = opened.length + 1;
    equal(diary.chapterNumber <= chaptersBefore, true, `${place} comes too early`);
    equal(diary.level, (levels.get(place) ?? 0) + 1);
    equal(diary.isNew, true);
    levels.set(place, diary.level);
    equal(couple.pebble, 2 * each - count * DRAW_DIARY_PRICE);
    // A chapter opens with the draw that brings the last page still lacking in the open ones. That
    // page is at level 1, and after the last chapter none follows.
    const isFull =
      levels.size === DIARY_MAX_PER_SECTION * chaptersBefore &&
      diary.level === 1 &&
      chaptersBefore < DIARY_SUPPORT_SECTION;
    equal(openedNewChapterNumber, isFull ? chaptersBefore + 1 : null);
    if (openedNewChapterNumber) opened.push(openedNewChapterNumber);
  }
  // The Set leaves one value only if all pages have ended at the same level.
  deepEqual([...new Set(levels.values())], [DIARY_MAX_LEVEL]);
  equal(levels.size, PAGES);
  equal(
    (await jun.ask('{ coupleDiaries { edges { node { id } } } }')).data.coupleDiaries.edges.length,
    PAGES,
  );

  const news = await jun.heard('DRAW_DIARY');
  match(`${news.title} ${news.body}`, /diary Mina/);
  equal(news.data.currentPebble, `${2 * each - DRAW_DIARY_PRICE}`);
  const { data } = await jun.ask('{ histories(first: 1) { edges { node { title } } } }');
  match(data.histories.edges[0].node.title, /Mina .* diary/);

  // Nothing is left to draw: the request is refused, and the pebbles stay as they were.
  equal((await draw(mina)).code, 'CF0001');
  equal((await mina.ask('{ couple { pebble } }')).data.couple.pebble, each);
});

serverTest('a draw that nobody can pay draws nothing', async (server) => {
  const { mina } = await richCouple(server, 1);
  equal((await draw(mina)).code, 'SP0001');
  const { data } = await mina.ask('{ couple { pebble } coupleDiaries { edges { node { id } } } }');
  deepEqual(data, { couple: { pebble: 2 }, coupleDiaries: { edges: [] } });
});

serverTest('one page hangs on the wall of both partners', async (server) => {
  const { mina, jun } = await richCouple(server, 5 * DRAW_DIARY_PRICE);
  const ids = new Set<string>();
  // A draw may bring a page that is there already, so it goes on until two ids differ. The purse
  // pays for ten draws.
  while (ids.size < 2) ids.add((await draw(mina)).data.drawDiary.diary.id);
  const [first, second] = [...ids];
  await jun.listen();
  // Waits for the push without a title, then compares the two places that tell of the active page.
  // Returns its id, or undefined if the wall is empty.
  const onTheWall = async () => {
    equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
    const { data } = await jun.ask(`{
      couple { activeDiary { id } }
      coupleDiaries { edges { node { id isActive } } }
    }`);
    const marked = data.coupleDiaries.edges.flatMap(
      ({ node }: { node: { id: string; isActive: boolean } }) => (node.isActive ? node.id : []),
    );
    deepEqual(marked, data.couple.activeDiary ? [data.couple.activeDiary.id] : []);
    return marked[0];
  };

  await mina.ask(`mutation { setActiveDiary(id: "${first}") { id } }`);
  equal(await onTheWall(), first);
  await mina.ask(`mutation { setActiveDiary(id: "${second}") { id } }`);
  equal(await onTheWall(), second);
  // Jun's phone still shows the first page as the one at home.
  await mina.ask(`mutation { unsetActiveDiary(id: "${first}") { id } }`);
  equal(await onTheWall(), second);
  await mina.ask(`mutation { unsetActiveDiary(id: "${second}") { id } }`);
  equal(await onTheWall(), undefined);

  const stranger = await server.phone('Kim');
  equal((await stranger.ask(`mutation { setActiveDiary(id: "${first}") { id } }`)).code, 'CF0001');

  // Jun has looked, and Mina's pages are no longer new either: the mark belongs to the couple.
  await jun.ask('mutation { checkCoupleDiary }');
  const { data } = await mina.ask('{ coupleDiaries { edges { node { isNew } } } }');
  deepEqual(data.coupleDiaries.edges, [{ node: { isNew: false } }, { node: { isNew: false } }]);
});

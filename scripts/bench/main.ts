// Measures the app against an empty page built with the same stack, in one run and on a slowed processor: both starts,
// what the main screens cost at rest, and how a couple of many years scrolls through its past.
import {
  connect,
  openQuestion,
  setPairloTime,
  signUp,
  takeDailyPebbles,
  takeWelcomePebbles,
} from '../../e2e/steps.ts';
import { startServer } from '../../server/main.ts';
import { buildWeb } from '../build.ts';
import { serveEmptyPage } from './emptyPage.ts';
import {
  countLongFrames,
  fling,
  measureHeap,
  measureRest,
  openBrowser,
  openPhone,
} from './phone.ts';
import { compareStarts } from './starts.ts';
import { liveThrough } from './years.ts';

const QUESTIONS = 2_000;

await buildWeb();
const empty = await serveEmptyPage();
const pairlo = await startServer({ port: 0, host: '127.0.0.1', isTest: true });
const browser = await openBrowser();
const { port } = new URL(pairlo.url);
const homeUrl = `http://mina.home.localhost:${port}/`;

const openCouple = async (name: string) => {
  const [mina, jun] = await Promise.all([openPhone(browser), openPhone(browser)]);
  await mina.goto(`http://mina.${name}.localhost:${port}/`);
  await jun.goto(`http://jun.${name}.localhost:${port}/`);
  await signUp(mina, 'Mina');
  await signUp(jun, 'Jun', 'Apple');
  await connect(mina, jun);
  await setPairloTime(mina);
  return { mina, jun };
};

const { mina, jun } = await openCouple('home');
await takeWelcomePebbles(mina);
await takeDailyPebbles(mina);
await jun.close();

const landing = await openPhone(browser);
console.table(
  await compareStarts({
    'empty page': { page: await openPhone(browser), url: empty.url, usable: 'Empty' },
    landing: {
      page: landing,
      url: `http://new.localhost:${port}/`,
      usable: 'One question a day',
    },
    home: { page: mina, url: homeUrl, usable: 'Together for' },
    // The question that the pet asks comes with its room, which fades in after the page's first painting.
    'home with its room': { page: mina, url: homeUrl, usable: '?' },
  }),
);

const perSecond = (ms: number) => `${ms.toFixed(1)} ms/s`;
const landingRest = await measureRest(landing);
const homeRest = await measureRest(mina);
const longFrames = await countLongFrames(mina, () => openQuestion(mina));
console.table({
  landing: { 'script at rest': perSecond(landingRest) },
  home: { 'script at rest': perSecond(homeRest) },
  question: {
    'script at rest': perSecond(await measureRest(mina)),
    'frames over 50 ms while it opens': longFrames,
  },
});

const old = await openCouple('years');
await liveThrough(old, QUESTIONS);
await old.jun.close();
await old.mina.reload();

/** Throws a list about and tells what it cost. */
const scroll = async (towards: 'up' | 'down') => {
  const before = await measureHeap(old.mina);
  let requests = 0;
  const count = () => {
    requests += 1;
  };
  old.mina.on('request', count);
  const frames = await countLongFrames(old.mina, () => fling(old.mina, { towards, times: 40 }));
  old.mina.off('request', count);
  const grown = (await measureHeap(old.mina)) - before;
  return {
    'frames over 50 ms': frames,
    requests,
    'memory grown': `${(grown / 2 ** 20).toFixed(1)} MB`,
    elements: await old.mina.locator('*').count(),
  };
};

await old.mina.getByRole('tab', { name: 'Questions' }).click();
const newest = old.mina.getByRole('button', { name: `#${QUESTIONS} ` });
await newest.waitFor();
const list = await scroll('up');
await old.mina.reload();
await old.mina.getByRole('tab', { name: 'Questions' }).click();
await newest.click();
await old.mina
  .getByRole('button', { name: /^Leave Comment/ })
  .first()
  .click();
const comments = await scroll('down');
console.table({ 'question list': list, comments });

await browser.close();
await pairlo.close();
empty.close();

// Measures the app against an empty page built with the same stack, in one run and on a slowed processor: both starts,
// what the main screens cost at rest, and how smoothly a couple looks through all that it has and has said.
import { chromium } from '@playwright/test';
import {
  openQuestion,
  setPairloTime,
  signUpTogether,
  takeDailyPebbles,
  takeWelcomePebbles,
} from '../../e2e/steps.ts';
import { buildWeb } from '../build.ts';
import { measureDays } from './days.ts';
import { serveEmptyPage } from './emptyPage.ts';
import { measureLongLists } from './longLists.ts';
import { countLongFrames, findSlowChromium, measureRest, openPhone } from './phone.ts';
import { compareStarts } from './starts.ts';
import { measureYears } from './years.ts';

await buildWeb();
// Not sooner: it reads what has been prepared.
const { startServer } = await import('../../server/main.ts');
const empty = await serveEmptyPage();
const pairlo = await startServer({ port: 0, host: '127.0.0.1', isTest: true });
const executablePath = await findSlowChromium();
const browser = await chromium.launch({ executablePath });
const { port } = new URL(pairlo.url);
const homeUrl = `http://mina.home.localhost:${port}/`;

const openCouple = async (name: string) => {
  const [mina, jun] = await Promise.all([openPhone(browser), openPhone(browser)]);
  await mina.goto(`http://mina.${name}.localhost:${port}/`);
  await jun.goto(`http://jun.${name}.localhost:${port}/`);
  await signUpTogether(mina, jun);
  await setPairloTime(mina);
  return { mina, jun };
};

const { mina, jun } = await openCouple('home');
await takeWelcomePebbles(mina);
await takeDailyPebbles(mina);
await jun.close();

const memory = await mina.context().storageState();
// Nothing else is to take the processor's time.
await mina.goto('about:blank');

const landingUrl = `http://new.localhost:${port}/`;
console.table(
  await compareStarts(executablePath, {
    'empty page': { url: empty.url, usable: 'Empty' },
    landing: { url: landingUrl, usable: 'One question a day' },
    home: { url: homeUrl, usable: 'Together for', memory },
    // The question that the pet asks comes with its room, which fades in after the page's first painting.
    'home with its room': { url: homeUrl, usable: '?', memory },
  }),
);

const landing = await openPhone(browser);
await landing.goto(landingUrl);
await mina.goto(homeUrl);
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

const things = await openCouple('things');
await things.jun.close();
console.table({
  ...(await measureLongLists(things.mina, 500)),
  ...(await measureYears(await openCouple('years'), 2_000)),
  ...(await measureDays(await openCouple('days'), 10)),
});

await browser.close();
await pairlo.close();
empty.close();

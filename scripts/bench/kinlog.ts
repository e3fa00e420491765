import type { Page } from '@playwright/test';
import { ask } from '../../e2e/steps.ts';
import { countLongFrames, fling, measureWhile } from './phone.ts';

const DAY = 24 * 60 * 60 * 1000;
const WRITE =
  'mutation ($input: CreateKinlogDiaryInput!) { createKinlogDiary(input: $input) { count } }';

/** `yyyyMMdd`, so many days ago. */
const dayBefore = (days: number) =>
  new Date(Date.now() - days * DAY).toISOString().slice(0, 10).replaceAll('-', '');

/** They have written something on each of these days. */
const writeThrough = async (phone: Page, days: number) => {
  for (let day = 0; day < days; day += 10)
    await ask(phone, WRITE, {
      input: {
        sealId: btoa(`SealNode:0-${(day / 10) % 12}`),
        isWithUs: day % 20 === 0,
        title: `What we did ${day} days ago`,
        plainDateStrings: Array.from({ length: 10 }, (_, index) => dayBefore(day + index)),
      },
    });
};

/** How a couple looks through all the days that it has written about. */
export const measureKinlog = async (mina: Page, days: number) => {
  await writeThrough(mina, days);
  await mina.reload();
  const tab = mina.getByRole('tab', { name: 'Kinlog' });
  await tab.waitFor();
  await mina.waitForTimeout(2_000);
  let requests = 0;
  mina.on('request', (request) => {
    if (request.url().endsWith('/graphql')) requests += 1;
  });
  let requestsToOpen = 0;
  const opening = await countLongFrames(mina, async () => {
    await tab.click();
    await mina.getByText('What we did 0 days ago').first().waitFor();
    requestsToOpen = requests;
  });
  return {
    timeline: {
      ...(await measureWhile(mina, () => fling(mina, 'up'))),
      'frames over 50 ms while it opens': opening,
      'requests until it shows': requestsToOpen,
    },
  };
};

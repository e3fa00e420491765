import { test as base, type Page } from '@playwright/test';

export { expect } from '@playwright/test';

export const port = Number(process.env.PAIRLO_TEST_PORT);

type Phone = Page & { origin: string };
type Phones = { world: string; mina: Phone; jun: Phone };

/**
 * Two partners' phones on one server. Each journey has a world of its own: the server keeps a
 * database and a clock for each host label `w…`, and each host name is a browser storage of its own.
 */
export const test = base.extend<Phones>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's needs from the pattern.
  world: async ({}, use, { testId, retry, repeatEachIndex }) => {
    await use(`w${testId.replace(/\W/g, '')}${retry}${repeatEachIndex}`.toLowerCase());
  },
  mina: async ({ browser, world }, use) => {
    await usePhone('mina', browser, world, use);
  },
  jun: async ({ browser, world }, use) => {
    await usePhone('jun', browser, world, use);
  },
});

const usePhone = async (
  name: string,
  browser: { newPage: () => Promise<Page> },
  world: string,
  use: (phone: Phone) => Promise<void>,
) => {
  const page = await browser.newPage();
  const phone = Object.assign(page, { origin: `http://${name}.${world}.localhost:${port}` });
  await phone.goto(`${phone.origin}/`);
  await use(phone);
  await page.close();
};

import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { anySeal, writeDaysUnseen } from '../../e2e/steps.ts';
import { fling, measureWhile, swipe } from './phone.ts';

/** Every second day has an entry. */
const writeYears = async (phone: Page, years: number) => {
  const seal = await anySeal(phone);
  for (let count = 0; count < years * 365; count += 20) {
    const days = Array.from({ length: 10 }, (_, index) => addDays(new Date(), -count - 2 * index));
    await writeDaysUnseen(
      phone,
      `Page ${count}`,
      days.map((day) => format(day, 'yyyyMMdd')),
      seal,
    );
  }
};

/** How a couple looks through the days of many years. */
export const measureDays = async ({ mina, jun }: { mina: Page; jun: Page }, years: number) => {
  await jun.close();
  await writeYears(mina, years);
  await mina.reload();
  const tab = mina.getByRole('tab', { name: 'Kinlog' });
  await tab.waitFor();
  await mina.waitForTimeout(2_000);
  const start = await measureWhile(mina, async () => {
    await tab.click();
    await mina.getByText('Page 0').first().waitFor();
  });
  const timeline = await measureWhile(mina, () => fling(mina, 'up'));

  const month = mina.getByRole('button', { name: format(new Date(), 'PPPP') });
  const opening = await measureWhile(mina, async () => {
    await mina.getByRole('button', { name: 'A calendar full of little seals' }).click();
    await month.waitFor();
  });
  const months = await measureWhile(mina, () => swipe(mina, 24));
  return { 'the timeline opens': start, timeline, 'a month opens': opening, months };
};

import type { Page } from '@playwright/test';
import { answerUnseen, ask, commentUnseen, newestQuestion, passDays } from '../../e2e/steps.ts';
import { fling, measureWhile, swipe } from './phone.ts';

type Couple = { mina: Page; jun: Page };

/** The couple has answered this many questions, and has said as much about the last of them. */
const liveThrough = async ({ mina, jun }: Couple, days: number) => {
  for (let day = 1; day <= days; day++) {
    for (const phone of [mina, jun]) await answerUnseen(phone, `What we said on day ${day}`);
    if (day === days) break;
    await passDays(mina, 1);
    await ask(mina, 'mutation { createNextQna { id } }');
  }
  const { id } = await newestQuestion(mina);
  for (let count = 0; count < days; count++)
    await commentUnseen(count % 3 ? mina : jun, id, `Word ${count} of a long evening`);
};

/** How a couple of many years looks through its past. */
export const measureYears = async (couple: Couple, questions: number) => {
  await liveThrough(couple, questions);
  await couple.jun.close();
  const { mina } = couple;
  const newest = mina.getByRole('button', { name: `#${questions} ` });
  const openList = async () => {
    await mina.reload();
    await mina.getByRole('tab', { name: 'Questions' }).click();
    await newest.waitFor();
  };

  await openList();
  const list = await measureWhile(mina, () => fling(mina, 'up'));
  await openList();
  await newest.click();
  const talk = mina.getByRole('button', { name: /^Leave Comment/ }).first();
  await talk.waitFor();
  const cards = await measureWhile(mina, () => swipe(mina, 60));
  await openList();
  await newest.click();
  await talk.click();
  await mina.getByText(`Word ${questions - 1} of`).waitFor();
  const comments = await measureWhile(mina, () => fling(mina, 'down', 300));
  return { 'question list': list, 'question cards': cards, comments };
};

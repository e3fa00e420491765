import type { Page } from '@playwright/test';
import { ask, passDays } from '../../e2e/steps.ts';

const SAVE = `mutation ($input: SaveQnaAnswerInput!) { saveQnaAnswer(input: $input) { id } }`;
const COMMENT = `mutation ($input: CreateQnaCommentInput!) { createQnaComment(input: $input) { id } }`;

/** The couple has answered this many questions, and has said as much about the last of them. */
export const liveThrough = async ({ mina, jun }: { mina: Page; jun: Page }, days: number) => {
  let qnaId = '';
  for (let day = 0; day < days; day++) {
    const { coupleStatus } = await ask(mina, '{ coupleStatus { lastQna { qna { id } } } }');
    qnaId = coupleStatus.lastQna.qna.id;
    for (const phone of [mina, jun]) {
      const text = `What we said on day ${day}`;
      await ask(phone, SAVE, { input: { id: qnaId, emotion: 'KISS', text } });
    }
    if (day === days - 1) break;
    await passDays(mina, 1);
    await ask(mina, 'mutation { createNextQna { id } }');
  }
  for (let count = 0; count < days; count++) {
    const text = `Word ${count} of a long evening`;
    await ask(count % 3 ? mina : jun, COMMENT, { input: { qnaId, text } });
  }
};

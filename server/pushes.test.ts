import { deepEqual, equal, match } from 'node:assert/strict';
import { serverTest } from './testing.ts';

serverTest('each partner hears at once what the other has done', async ({ couple, forward }) => {
  const { mina, jun } = await couple();
  const { id } = await mina.latestQuestion();
  await Promise.all([mina.listen(), jun.listen()]);
  await mina.answer('Your laugh');
  await jun.heard('SAVE_QNA_ANSWER');

  const news = [
    ['FORK_QNA_ANSWER', 'forkQnaAnswer'],
    [
      'EDIT_QNA_ANSWER',
      `editQnaAnswer(input: { id: "${id}", text: "Your hat", emotion: KISS }) { id }`,
    ],
    ['CREATE_QNA_COMMENT', `createQnaComment(input: { qnaId: "${id}", text: "Hello" }) { id }`],
    ['INIT_PAIRLO_TIME', 'initPairloTime(input: { hour: 12, minute: 0 }) { id }'],
    ['UPDATE_COUPLE', 'updateCouple(input: { locale: DE }) { id }'],
  ];
  for (const [event = '', action] of news) {
    await mina.ask(`mutation { ${action} }`);
    const { title = '', body = '', data } = await jun.heard(event);
    match(`${title} ${body}`, /Mina/, event);
    deepEqual([data.title, data.body], [title, body]);
  }
  await forward(24);
  match((await jun.heard('PAIRLO_TIME')).title ?? '', /Pairlo-Zeit/);

  // A silent message has the phone look again without a word.
  await mina.ask('mutation { updateUser(input: { nickname: "Mimi" }) { id } }');
  equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
  await mina.ask('mutation { resetUser }');
  equal((await jun.heard('UPDATE_COUPLE')).title, undefined);
  deepEqual(
    mina.messages.map(({ data }) => data.fcmUpdateEventType),
    ['PAIRLO_TIME'],
  );
});

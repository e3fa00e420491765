import { draftStorage } from '#/storage/draftStorage';
import { tempQnaAnswerUtil } from './tempQnaAnswerUtil';

const { saveAnswerTemp, loadAnswerTemp, deleteAnswerTemp } = tempQnaAnswerUtil;
const draft = { qnaId: 'mine', text: 'Half a thought', emotion: 'KISS' } as const;

beforeEach(() => draftStorage.clearAll());

test('each question keeps its own, and only for itself', () => {
  saveAnswerTemp(1, draft);
  saveAnswerTemp(2, { ...draft, qnaId: 'next', text: 'Another' });
  deleteAnswerTemp(1);

  expect(loadAnswerTemp(1, 'mine')).toBeUndefined();
  expect(loadAnswerTemp(2, 'next')?.text).toBe('Another');
  expect(loadAnswerTemp(2, 'of the next account')).toBeUndefined();
});

test.each(['', 'no JSON', '{"qnaId":"mine"}', '{"qnaId":"mine","text":"a","emotion":"HAPPY"}'])(
  'a damaged one counts as none: %s',
  (value) => {
    draftStorage.set('TEMP_ANSWER_1', value);
    expect(loadAnswerTemp(1, 'mine')).toBeUndefined();
  },
);

test('a phone without space keeps the app running', () => {
  const set = jest.spyOn(draftStorage, 'set').mockImplementation(() => {
    throw new Error('Full');
  });
  expect(() => saveAnswerTemp(1, draft)).not.toThrow();
  set.mockRestore();
});

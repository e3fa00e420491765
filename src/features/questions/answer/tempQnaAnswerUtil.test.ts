import { draftStorage } from '#/storage/draftStorage';
import { tempQnaAnswerUtil } from './tempQnaAnswerUtil';

const { saveAnswerTemp, loadAnswerTemp, deleteAnswerTemp } = tempQnaAnswerUtil;
const draft = { text: 'Half a thought', emotion: 'KISS' } as const;

beforeEach(() => draftStorage.clearAll());

test('each question keeps its own, and only for its writer', () => {
  saveAnswerTemp(1, 'Mina', draft);
  saveAnswerTemp(2, 'Mina', { ...draft, text: 'Another' });
  deleteAnswerTemp(1);

  expect(loadAnswerTemp(1, 'Mina')).toBeUndefined();
  expect(loadAnswerTemp(2, 'Mina')?.text).toBe('Another');
  expect(loadAnswerTemp(2, 'Jun')).toBeUndefined();
});

test.each(['', 'no JSON', '{"userId":"Mina"}', '{"userId":"Mina","text":"a","emotion":"HAPPY"}'])(
  'a damaged one counts as none: %s',
  (value) => {
    draftStorage.set('TEMP_ANSWER_1', value);
    expect(loadAnswerTemp(1, 'Mina')).toBeUndefined();
  },
);

test('a phone without space keeps the app running', () => {
  const set = jest.spyOn(draftStorage, 'set').mockImplementation(() => {
    throw new Error('Full');
  });
  expect(() => saveAnswerTemp(1, 'Mina', draft)).not.toThrow();
  set.mockRestore();
});

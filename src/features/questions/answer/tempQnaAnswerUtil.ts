import { boolean, create, enums, type Infer, optional, string, type } from 'superstruct';
import { Emotion } from '#/operations/qna/questionModel';
import { draftStorage } from '#/storage/draftStorage';

const tempQnaAnswer = type({
  qnaId: string(),
  text: string(),
  emotion: enums(Object.values(Emotion)),
  hasWatchedAd: optional(boolean()),
});
export type TempQnaAnswer = Infer<typeof tempQnaAnswer>;

const getKey = (questionNumber: number) => `TEMP_ANSWER_${questionNumber}`;

/** A phone that is out of space must not keep anybody from writing: drafts fail silently. */
const attempt = <Result>(run: () => Result) => {
  try {
    return run();
  } catch {
    return undefined;
  }
};

const saveAnswerTemp = (questionNumber: number, answer: TempQnaAnswer) => {
  attempt(() => draftStorage.set(getKey(questionNumber), JSON.stringify(answer)));
};

/** Couples count their questions alike, so a draft counts only for the very question it was written to. */
const loadAnswerTemp = (questionNumber: number, qnaId: string) => {
  const answer = attempt(() =>
    create(JSON.parse(draftStorage.getString(getKey(questionNumber)) ?? ''), tempQnaAnswer),
  );
  return answer?.qnaId === qnaId ? answer : undefined;
};

const deleteAnswerTemp = (questionNumber: number) => {
  attempt(() => draftStorage.remove(getKey(questionNumber)));
};

export const tempQnaAnswerUtil = { saveAnswerTemp, loadAnswerTemp, deleteAnswerTemp };

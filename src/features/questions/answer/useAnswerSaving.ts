import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { QnaEditQnaAnswerMutation } from '#/__generated__/QnaEditQnaAnswerMutation.graphql';
import type { QnaFragment$data } from '#/__generated__/QnaFragment.graphql';
import type { QnaQuery } from '#/__generated__/QnaQuery.graphql';
import type { QnaSaveQnaAnswerMutation } from '#/__generated__/QnaSaveQnaAnswerMutation.graphql';
import { EventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, track, trackAttribution } from '#/app/analytics/track';
import { useMutation } from '#/app/graphql/useMutation';
import { lastQnaUpdater } from '#/operations/qna/lastQnaUpdater';
import { qnaEditQnaAnswerMutation, qnaQuery, qnaSaveQnaAnswerMutation } from '#/operations/qna/Qna';
import type { AnswerStatus, Emotion } from '#/operations/qna/questionModel';
import { plainIdOf } from '#/utils/plainIdOf';

type Answer = { text: string; emotion: Emotion };
type Outcome = { onSaved: () => void; onError: () => void };

/** Saves the first answer to a question, or a change of the one that is there. */
export const useAnswerSaving = (
  { id, number, myAnswer }: QnaFragment$data,
  { isRewardOffered }: { isRewardOffered: boolean },
) => {
  const environment = useRelayEnvironment();
  const [saveAnswer, isSaving] = useMutation<QnaSaveQnaAnswerMutation>(qnaSaveQnaAnswerMutation);
  const [editAnswer, isEditing] = useMutation<QnaEditQnaAnswerMutation>(qnaEditQnaAnswerMutation);

  const trackFirstAnswer = ({ text, emotion }: Answer, answerStatus: AnswerStatus) => {
    track(EventKey.QNA_UPLOAD_SUCCESS, {
      qna_number: number,
      qna_id: plainIdOf(id),
      emotion_type: emotion,
      answer_status: answerStatus,
      answer_length: text.length,
      watch_ad_for_plus_answer_length: !isRewardOffered,
    });
    setUserProperty(UserCustomProperty.TOTAL_UPLOAD_QNA, number);
    if (number === 1) {
      trackAttribution(EventKey.FIRST_QNA_UPLOAD);
    }
  };

  const save = (answer: Answer, { onSaved, onError }: Outcome) => {
    const variables = { input: { id, ...answer } };
    if (myAnswer) {
      editAnswer({ variables, onCompleted: onSaved, onError });
      return;
    }
    saveAnswer({
      variables,
      onCompleted: ({ saveQnaAnswer }) => {
        lastQnaUpdater(environment, id);
        if (saveQnaAnswer) trackFirstAnswer(answer, saveQnaAnswer.answerStatus);
        onSaved();
      },
      onError() {
        // The answer may be there, its confirmation lost. Then the next attempt changes it.
        fetchQuery<QnaQuery>(environment, qnaQuery, { id }).subscribe({ error() {} });
        onError();
      },
    });
  };
  return [save, isSaving || isEditing] as const;
};

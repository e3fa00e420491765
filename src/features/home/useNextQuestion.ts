/*
 * Creates the couple's next question on the server and records it in analytics for both partners.
 * On success and on failure alike, onEnd comes first, so the caller is released before analytics
 * or an error message has its turn. The new question itself isn't handed to the caller, who gets
 * just the function and the in-flight flag.
 */
import type { QnaCreateNextQnaMutation } from '#/__generated__/QnaCreateNextQnaMutation.graphql';
import { analyticsUserUtil } from '#/app/analytics/analyticsUserUtil';
import { ALL_CLIENTS } from '#/app/analytics/clients';
import { EventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { qnaCreateNextQnaMutation } from '#/operations/qna/Qna';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { plainIdOf } from '#/utils/plainIdOf';
import { partnerWasQuicker } from './partnerWasQuicker';

/**
 * NonNullable because the server may answer with null; onCompleted tests for that before it calls
 * tellAnalytics.
 */
type Question = NonNullable<QnaCreateNextQnaMutation['response']['createNextQna']>;
type Couple = { myId: string; partnerId?: string };

/** `[open, isOpening]`: opens the couple's next question, then calls `onEnd`, whatever came of it. */
export const useNextQuestion = ({ onEnd, ...couple }: Couple & { onEnd: () => void }) => {
  const [createNextQna, isOpening] =
    useMutation<QnaCreateNextQnaMutation>(qnaCreateNextQnaMutation);
  // Takes no arguments and returns before the answer is there; isOpening and onEnd tell of its
  // progress.
  const open = () =>
    createNextQna({
      variables: {},
      onCompleted({ createNextQna: question }) {
        onEnd();
        // A null question still counts as an end, but there is nothing to record, so both
        // partners' properties stay as they were.
        if (question) tellAnalytics(question, couple);
      },
      onError(error) {
        onEnd();
        explainFailure({ CF0001: partnerWasQuicker })(error);
      },
    });
  return [open, isOpening] as const;
};

/**
 * Both modifications come from one helper, so number, question id and date are the same for the
 * two and only the user id and user_type differ. The partner's entry is built even when partnerId
 * is undefined.
 */
const tellAnalytics = ({ id, number, createdAt }: Question, { myId, partnerId }: Couple) => {
  const modify = (userId: string | undefined, userType: string) => ({
    userId: plainIdOf(userId),
    userProperty: {
      key: UserCustomProperty.LATEST_GET_QNA_DATE,
      value: Number(dateTimeUtils.formatDateToPlainDateString(new Date(createdAt))),
    },
    trackEvent: {
      key: EventKey.QNA_NEW_GET_SUCCESS,
      properties: { qna_number: number, qna_id: plainIdOf(id), user_type: userType },
    },
  });
  analyticsUserUtil.updateUserAndPartnerModifications({
    userModifications: modify(myId, 'owner'),
    partnerModifications: modify(partnerId, 'partner'),
    clients: ALL_CLIENTS,
  });
};

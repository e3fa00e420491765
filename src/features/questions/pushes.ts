import { ConnectionHandler } from 'relay-runtime';
import { dormantTriggerService } from '#/app/notifications/dormantTriggerService';
import type { MessagePage, Pushes } from '#/app/notifications/pushRow';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { insertPushedComment } from '#/operations/comment/insertPushedComment';
import { invalidateTalk } from '#/operations/comment/invalidateTalk';
import { invalidateBag } from '#/operations/item/invalidateBag';
import { userMetadataQuery } from '#/operations/user/User';

type Data = { qnaId: string };

const question = ({ qnaId }: Data): MessagePage => ({
  stack: NavigatorName.QNA_STACK,
  screen: ScreenName.QNA_SWIPE_LIST_PAGE,
  params: { startQnaId: qnaId },
});
const fetchQuestion = async ({ qnaId }: Data) => {
  const { qnaQuery } = await import('#/operations/qna/Qna');
  return { query: qnaQuery, variables: { id: qnaId } };
};

export const pushes = {
  CREATE_NEXT_QNA: {
    isHistory: true,
    change(store) {
      ConnectionHandler.getConnection(store.getRoot(), 'QnasList_qnas')?.invalidateRecord();
      // It may have taken a ticket.
      invalidateBag(store);
    },
    fetch: async () => [{ query: userMetadataQuery }],
    page: question,
    onArrival: (_, way) =>
      dormantTriggerService.handleRemoteNextQnA({ isMessageForeground: way === 'foreground' }),
  },
  SAVE_QNA_ANSWER: {
    isHistory: true,
    fetch: async (data) => [{ query: userMetadataQuery }, await fetchQuestion(data)],
    page: question,
  },
  // Without a word, it tells of a comment that has been deleted.
  EDIT_QNA_ANSWER: {
    change: invalidateTalk,
    fetch: async (data) => [await fetchQuestion(data)],
    page: question,
  },
  FORK_QNA_ANSWER: { page: question },
  CREATE_QNA_COMMENT: {
    isHistory: true,
    change: (store, { qnaId, qnaCommentId, qnaCommentText, qnaCommentCreatedAt }) =>
      insertPushedComment(store, {
        id: qnaCommentId,
        qnaId,
        text: qnaCommentText,
        createdAt: new Date(qnaCommentCreatedAt),
      }),
    fetch: async (data) => [await fetchQuestion(data)],
    page: ({ qnaId }) => ({
      stack: NavigatorName.QNA_STACK,
      screen: ScreenName.QNA_COMMENT_PAGE,
      params: { qnaId },
    }),
  },
} satisfies Pushes;

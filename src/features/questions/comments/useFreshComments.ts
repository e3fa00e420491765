import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate, type Subscription } from 'relay-runtime';
import type { CommentsQuery } from '#/__generated__/CommentsQuery.graphql';
import { useAppState } from '#/app/hooks/useAppState';
import { messageValidator } from '#/app/notifications/messageValidator';
import { commentsQuery } from '#/operations/comment/Comment';
import { RENDER_INIT } from '#/operations/comment/commentModel';
import { insertPushedComment } from '#/operations/comment/insertPushedComment';
import { type PushMessage, push } from '#/platform/push';

/** Keeps an open talk up to date: by push messages, and by a look at the server on each return to it. */
export const useFreshComments = ({ qnaId, coupleId }: { qnaId: string; coupleId: string }) => {
  const environment = useRelayEnvironment();
  const isFocused = useIsFocused();

  const request = useRef<Subscription>(undefined);
  const refresh = useEffectEvent(() => {
    request.current?.unsubscribe();
    const variables = { input: { qnaId }, first: RENDER_INIT, last: 0 };
    request.current = fetchQuery<CommentsQuery>(environment, commentsQuery, variables).subscribe({
      // What fails is tried again on the next return.
      error: () => {},
    });
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
  useAppState({ onForeground: () => refresh() });
  useEffect(() => push.onReconnect(() => refresh()), []);

  const onMessage = useEffectEvent((remoteMessage: PushMessage) => {
    const data = messageValidator({ remoteMessage, coupleId });
    if (data?.fcmUpdateEventType !== 'CREATE_QNA_COMMENT' || data.qnaId !== qnaId) return;
    commitLocalUpdate(environment, (store) =>
      insertPushedComment(store, {
        id: data.qnaCommentId,
        qnaId,
        text: data.qnaCommentText,
        createdAt: new Date(data.qnaCommentCreatedAt),
      }),
    );
    // An answer that is still under way may know nothing of this comment, and would replace the list.
    if (request.current?.closed === false) refresh();
  });
  useEffect(() => push.onMessage((message) => onMessage(message)), []);
};

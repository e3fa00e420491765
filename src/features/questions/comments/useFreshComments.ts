import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate } from 'relay-runtime';
import { fetchMarked } from '#/app/graphql/environment';
import { useAppState } from '#/app/hooks/useAppState';
import { invalidateTalk } from '#/operations/comment/invalidateTalk';
import { push } from '#/platform/push';

/** Looks at the server with each return to an open talk, as push messages may get lost. */
export const useFreshComments = (qnaId: string) => {
  const environment = useRelayEnvironment();
  const isFocused = useIsFocused();

  const refresh = useEffectEvent(() => {
    commitLocalUpdate(environment, (store) => invalidateTalk(store, { qnaId }));
    fetchMarked();
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
  useAppState({ onForeground: () => refresh() });
  useEffect(() => push.onReconnect(() => refresh()), []);
};

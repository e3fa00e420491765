import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useLazyLoadQuery, useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { QnaQuery } from '../../__generated__/QnaQuery.graphql';
import type { useFcm_Query as FcmQuery } from '../../__generated__/useFcm_Query.graphql';
import { errorUtils } from '../../app/errors/errorUtils';
import { navigationRef } from '../../app/navigation/navigationRef';
import { resetToHome } from '../../app/navigation/resetToHome';
import { NavigatorName, ScreenName } from '../../app/navigation/routeNames';
import { useAppInit } from '../../app/session/useAppInit';
import { useSessionToken } from '../../app/session/useSessionToken';
import { useFcm_Query } from '../../operations/hooks/useFcm';
import { qnaQuery } from '../../operations/qna/Qna';
import { Alert } from '../../platform/alert';
import { type PushMessage, push } from '../../platform/push';
import { type SnackbarOptions, showSnackbar } from '../../platform/snackbar';
import { updates } from '../../platform/updates';
import { messageValidator } from './messageValidator';
import { updateIsNewHistoryField } from './updateIsNewHistoryField';

const RESET_AFTER_MS = 2_000;

const isShown = (screen: ScreenName) => navigationRef.getCurrentRoute()?.name === screen;

/**
 * Turns the partner's doings into fresh data, a snackbar and, when pressed, the page concerned.
 * Lives as long as the home page, that is as long as the signed-in stack.
 */
export const useFcm = () => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const navigation = useNavigation();
  const [sessionToken] = useSessionToken();
  const { appInit } = useAppInit();
  const { couple } = useLazyLoadQuery<FcmQuery>(useFcm_Query, {}, { fetchPolicy: 'store-only' });

  const accept = (remoteMessage: PushMessage) => {
    const data = messageValidator({ remoteMessage, coupleId: couple?.id });
    if (data) updateIsNewHistoryField({ environment, data });
    return data;
  };

  const loadQuestion = (id: string) => {
    const fresh = { networkCacheConfig: { force: true } };
    fetchQuery<QnaQuery>(environment, qnaQuery, { id }, fresh).subscribe({
      error: (error: Error) => errorUtils.capture({ error, message: 'question of a push message' }),
    });
  };

  const openQuestion = (startQnaId: string) =>
    navigation.dispatch(
      StackActions.push(NavigatorName.QNA_STACK, {
        screen: ScreenName.QNA_SWIPE_LIST_PAGE,
        params: { startQnaId },
      }),
    );

  const welcomePartner = async () => {
    try {
      await appInit();
      setTimeout(resetToHome, RESET_AFTER_MS);
    } catch (error) {
      errorUtils.capture({ error, message: 'appInit after the push message CONNECT_COUPLE' });
      Alert.alert(t('errors.undefinedError'), '', [
        { text: t('common.confirm'), onPress: updates.restart },
      ]);
    }
  };

  /** What a message changes, seen or unseen. */
  const refresh = (data: NonNullable<ReturnType<typeof accept>>) => {
    if (data.fcmUpdateEventType === 'CONNECT_COUPLE') welcomePartner();
    if (
      data.fcmUpdateEventType === 'SAVE_QNA_ANSWER' ||
      data.fcmUpdateEventType === 'EDIT_QNA_ANSWER'
    )
      loadQuestion(data.qnaId);
  };

  const onMessage = useEffectEvent((remoteMessage: PushMessage) => {
    const data = accept(remoteMessage);
    if (!data) return;
    refresh(data);
    if (!data.title || !data.body) return;

    const snackbar: SnackbarOptions = { text: `${data.title}\n${data.body}`, duration: 'long' };
    if (data.fcmUpdateEventType === 'SAVE_QNA_ANSWER' && !isShown(ScreenName.QNA_SWIPE_LIST_PAGE)) {
      snackbar.action = t('snackbar.go');
      snackbar.onPress = () => openQuestion(data.qnaId);
    }
    showSnackbar(snackbar);
  });

  const onBackgroundMessage = useEffectEvent((remoteMessage: PushMessage) => {
    const data = accept(remoteMessage);
    if (data) refresh(data);
  });

  const onOpened = useEffectEvent((remoteMessage: PushMessage) => {
    const data = accept(remoteMessage);
    if (data?.fcmUpdateEventType !== 'SAVE_QNA_ANSWER') return;
    if (isShown(ScreenName.QNA_SWIPE_LIST_PAGE)) return;
    loadQuestion(data.qnaId);
    openQuestion(data.qnaId);
  });

  useEffect(() => {
    push.setBackgroundHandler((message) => onBackgroundMessage(message));
    const subscriptions = [
      push.onMessage((message) => onMessage(message)),
      push.onOpened((message) => onOpened(message)),
    ];
    push.getInitialMessage().then(
      (message) => message && onOpened(message),
      (error) => errorUtils.capture({ error, message: 'push message at launch' }),
    );
    // The server hands over at once what waits for this phone, so the listeners come first.
    push.setSession(sessionToken);
    return () => {
      push.setSession(undefined);
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [sessionToken]);
};

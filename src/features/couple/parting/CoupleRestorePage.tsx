/*
 * Takes a couple code and asks the server to restore the couple it belongs to. If the couple is
 * connected again, an alert welcomes the user before the app reloads its session and goes home;
 * otherwise it goes home directly. The button shows loading through both the mutation and the
 * reload, and the thread picture turns from torn to tied once the code is long enough.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { UserCoupleRestoreMutation } from '#/__generated__/UserCoupleRestoreMutation.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { offerRestart } from '#/app/errors/offerRestart';
import { useMutation } from '#/app/graphql/useMutation';
import { resetToHome } from '#/app/routes/openPages';
import { useAppInit } from '#/app/session/useAppInit';
import { InputTemplate } from '#/features/couple/InputTemplate';
import { userCoupleRestoreMutation } from '#/operations/user/User';
import { Alert } from '#/platform/alert';
import { IMAGES } from '#/ui/pictures/couple';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

/**
 * A minimum, not an exact length: a pasted code with a space in front has 9 characters, passes the
 * check and is trimmed back to 8 when sent.
 */
const CODE_LENGTH = 8;

/** Brings back the couple that the user has left. */
export function CoupleRestorePage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  const { appInit } = useAppInit();
  const [code, setCode] = useState('');
  const [restoreCouple, isRestoring] =
    useMutation<UserCoupleRestoreMutation>(userCoupleRestoreMutation);
  // The mutation's own flag drops once the server has answered, so this one covers the reload that
  // follows.
  const [isLoadingAnew, setIsLoadingAnew] = useState(false);
  const isReady = code.length >= CODE_LENGTH;

  // The session is loaded again before the reset, so home opens on the restored couple's data. If
  // loading fails, the reset is skipped and a restart is offered.
  const goHome = async () => {
    setIsLoadingAnew(true);
    try {
      await appInit();
      resetToHome();
    } catch (error) {
      offerRestart(error, 'appInit after coming back');
    }
    // Reached after success and failure alike, because the catch above swallows the error; without
    // it the button would go on loading after a failed reload.
    setIsLoadingAnew(false);
  };
  // The reload waits for the user to confirm, so the message is not swept away by the move to
  // home.
  const welcomeBack = () =>
    Alert.alert(t('sp0202.alertTitle'), t('sp0202.alertBody'), [
      { text: t('common.confirm'), onPress: goHome },
    ]);

  const restore = () =>
    restoreCouple({
      variables: { input: { uniqueCode: code.trim() } },
      // The response field is renamed to couple because restoreCouple already names the function
      // that sends the mutation. A null couple takes the same path as one that is not connected:
      // straight home with no welcome.
      onCompleted({ restoreCouple: couple }) {
        // The partner may have left, too.
        if (couple?.status === 'CONNECTED') welcomeBack();
        else goHome();
      },
      onError: explainFailure(() =>
        Alert.alert(t('errors.wrongCodeTitle'), t('couple.error_wrongCoupleCode')),
      ),
    });

  return (
    <InputTemplate
      headerTitle=""
      onLeave={() => navigation.goBack()}
      question={t('restore.restoreCoupleTitle')}
      value={code}
      onChangeText={setCode}
      placeholder={t('user.codeInput')}
      isCode
      line={
        <Picture source={isReady ? IMAGES.THREAD_TIED : IMAGES.THREAD_TORN} style={styles.thread} />
      }
      buttonTitle={t('restore.restoreCoupleButton')}
      isReady={isReady}
      onConfirm={restore}
      isLoading={isRestoring || isLoadingAnew}
    >
      <Typography variant="body2Regular" style={[styles.text, { color: colors.mono600 }]}>
        {t('restore.restoreCoupleDescription')}
      </Typography>
    </InputTemplate>
  );
}

const styles = { thread: { width: 230, height: 24 }, text: { marginTop: 26 } } as const;

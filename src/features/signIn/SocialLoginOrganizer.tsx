/*
 * Shows the providers' buttons and carries one press through to a stored session. `login` gets a
 * token from the provider, stores which provider was used and passes the token to `askServer`,
 * whose answer ends up under SESSION_TOKEN. Failures of these steps meet in `fail`, which logs
 * them and brings up the news notice; whether a dialog explains them depends on where they arose.
 * The ref covers the time with the provider, `isInFlight` that with the server.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { UserSignInMutation } from '#/__generated__/UserSignInMutation.graphql';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { errorUtils } from '#/app/errors/errorUtils';
import { explainFailure, tellFullStorage } from '#/app/errors/explainFailure';
import { NoAnswerError } from '#/app/errors/failures';
import { useMutation } from '#/app/graphql/useMutation';
import { defaultLanguage, type LanguageCode } from '#/locales/i18n';
import { userSignInMutation } from '#/operations/user/User';
import { isServerThere } from '#/platform/connection';
import { openLink } from '#/platform/links';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';
import { TextButton } from '#/ui/buttons/TextButton';
import { LoadingIndicator } from './LoadingIndicator';
import { LoginDivider } from './LoginDivider';
import { RoundProviderButton, WideProviderButton } from './ProviderButtons';
import { type SocialProviderId, socialLogin } from './socialLogin';

export function SocialLoginOrganizer() {
  const { t } = useTranslation();
  const [signIn, isInFlight] = useMutation<UserSignInMutation>(userSignInMutation);
  const [isSigningIn, setIsSigningIn] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // The state comes too late for the second of two quick presses.
  const isUnderWay = useRef(false);

  const fail = (error: unknown) => {
    errorUtils.capture({ error, message: 'socialLogin error' });
    // Full storage is recognised by the error's name and gets its own message.
    if (error instanceof Error && error.name === 'QuotaExceededError') tellFullStorage();
    setHasFailed(true);
  };

  /** Providers don't tell that there is no connection. */
  const failOutside = async (error: unknown) => {
    // Comes before the await, so the notice doesn't wait for the check of the connection.
    fail(error);
    if (!(await isServerThere()))
      explainFailure()(new NoAnswerError('No sign-in', { cause: error }));
  };

  const askServer = (input: UserSignInMutation['variables']['input']) =>
    signIn({
      variables: { input },
      // The try turns both a missing payload and a write that throws into an ordinary failure; the
      // catch in `login` doesn't cover this callback.
      onCompleted({ ssoSignin }) {
        try {
          if (!ssoSignin) throw new Error('No session');
          // The root watches this key and leaves the landing page.
          keyValueStorage.set(STORAGE.SESSION_TOKEN, `Bearer ${ssoSignin.accessToken}`);
        } catch (error) {
          fail(error);
        }
      },
      onError(error) {
        explainFailure()(error);
        fail(error);
      },
    });

  const login = (id: SocialProviderId) => {
    if (isUnderWay.current || isInFlight) return;
    isUnderWay.current = true;
    setIsSigningIn(true);
    socialLogin
      .requestSocialLogin(id)
      .then(({ provider, data }) => {
        // A cancellation shows the notice but opens no dialog, because it returns here without
        // reaching `failOutside`.
        if (!data) {
          fail(new Error('로그인 실패'));
          return;
        }
        // Written before the server answers, so a refused attempt is remembered too. If this write
        // throws, the server isn't asked.
        keyValueStorage.set(STORAGE.LATEST_LOGIN, id);
        askServer({ provider, ...data });
      })
      .catch(failOutside)
      .finally(() => {
        // Runs once the mutation has been started, not when it ends; from then on `isInFlight`
        // blocks presses. After a failure it waits for `failOutside`.
        isUnderWay.current = false;
        setIsSigningIn(false);
      });
  };

  const [lastLogin] = useStoredString(STORAGE.LATEST_LOGIN);
  const providers = socialLogin.getSupportedSocialProviders();
  // Five providers give ceil(2.5) = 3 wide buttons and 2 round ones, four give 2 and 2.
  const wideCount = Math.ceil(providers.length / 2);
  const buttonOf = (id: SocialProviderId) => ({
    id,
    isLastUsed: id === lastLogin,
    onPress: () => login(id),
  });

  return (
    <View style={styles.block}>
      <View style={styles.wide}>
        {providers.slice(0, wideCount).map((id) => (
          <WideProviderButton key={id} {...buttonOf(id)} />
        ))}
      </View>
      <LoginDivider />
      <View style={styles.round}>
        {providers.slice(wideCount).map((id) => (
          <RoundProviderButton key={id} {...buttonOf(id)} />
        ))}
      </View>
      <View style={styles.notice}>
        {hasFailed && (
          <TextButton
            title={t('notice.noticeCheck')}
            textVariant="body1Bold"
            onPress={() => openLink(newsPage)}
          />
        )}
      </View>
      <LoadingIndicator visible={isSigningIn || isInFlight} />
    </View>
  );
}

/**
 * The page is picked once at load: Korean and Japanese have their own, other languages use the
 * global one.
 */
const NEWS_PAGES: Partial<Record<LanguageCode, string>> = {
  ko: EXTERNAL_LINK.INSTA_LINK.ko,
  ja: EXTERNAL_LINK.TWITTER_LINK,
};
const newsPage = NEWS_PAGES[defaultLanguage] ?? EXTERNAL_LINK.INSTA_LINK.global;

const styles = {
  block: { alignSelf: 'stretch', paddingHorizontal: 8 },
  wide: { gap: 10, marginBottom: 9 },
  round: { flexDirection: 'row', justifyContent: 'center', gap: 14, marginTop: 9 },
  // Below the finger that may point at a round button.
  notice: { height: 72, justifyContent: 'flex-end' },
} as const;

/*
 * Decides which sign-in providers are offered and in what order, and turns a provider's token into
 * the data the server's mutation takes. `requestSocialLogin` counts the attempt first and then
 * waits for the token, so cancelled and failed attempts are counted as well.
 */
import { AirbridgeStandardEventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, trackAttribution } from '#/app/analytics/track';
import { defaultLanguage, type LanguageCode } from '#/locales/i18n';
import { type SocialProvider, socialSignIn } from '#/platform/socialSignIn';

export type SocialProviderId = 'apple' | 'google' | 'kakao' | 'facebook' | 'line';

type SocialLoginResult = {
  provider: SocialProvider;
  data: { idToken: string } | { accessToken: string } | null;
};

/**
 * Pairs each id with the server's name for it and the input field its token goes into.
 */
const providers: Record<
  SocialProviderId,
  { server: SocialProvider; token: 'idToken' | 'accessToken' }
> = {
  apple: { server: 'APPLE', token: 'idToken' },
  google: { server: 'GOOGLE', token: 'idToken' },
  kakao: { server: 'KAKAO', token: 'accessToken' },
  facebook: { server: 'FACEBOOK', token: 'accessToken' },
  line: { server: 'LINE', token: 'accessToken' },
};

/**
 * Apple is left out here because `orderProviders` puts it in front where it is supported.
 */
const ORDER_IN: Partial<Record<LanguageCode, SocialProviderId[]>> = {
  ko: ['google', 'kakao', 'facebook', 'line'],
  ja: ['google', 'line', 'kakao', 'facebook'],
  tw: ['google', 'line', 'kakao', 'facebook'],
};
const ORDER_ELSEWHERE: SocialProviderId[] = ['google', 'facebook', 'kakao', 'line'];

/**
 * Without Apple the shared list itself is returned, so callers must not change it in place.
 */
export const orderProviders = (
  language: LanguageCode,
  isAppleSupported: boolean,
): SocialProviderId[] => {
  const order = ORDER_IN[language] ?? ORDER_ELSEWHERE;
  return isAppleSupported ? ['apple', ...order] : order;
};

export const socialLogin = {
  getSupportedSocialProviders: () => orderProviders(defaultLanguage, socialSignIn.isAppleSupported),

  /** Without `data` the user has cancelled. */
  async requestSocialLogin(id: SocialProviderId): Promise<SocialLoginResult> {
    // Attempts count, whatever becomes of them.
    setUserProperty(UserCustomProperty.SIGNUP_METHOD, id);
    trackAttribution(AirbridgeStandardEventKey.USER_SIGNIN, { action: id });

    const { server, token: tokenName } = providers[id];
    const token = await socialSignIn.requestToken(server);
    const data = tokenName === 'idToken' ? { idToken: token } : { accessToken: token };
    // A null token and an empty one both give null data. Otherwise Kakao's 'abc' becomes {
    // accessToken: 'abc' }.
    return { provider: server, data: token ? (data as SocialLoginResult['data']) : null };
  },
};

import { analyticsHub } from '../../../app/analytics/analyticsHub';
import { Airbridge, GoogleAnalytics, Hackle, Notifly } from '../../../app/analytics/clients';
import { AirbridgeStandardEventKey, UserCustomProperty } from '../../../app/analytics/eventNames';
import { defaultLanguage, type LanguageCode } from '../../../app/language/i18n';
import { type SocialProvider, socialSignIn } from '../../../platform/socialSignIn';

export type SocialProviderId = 'apple' | 'google' | 'kakao' | 'facebook' | 'line';

type SocialLoginResult = {
  provider: SocialProvider;
  data: { idToken: string } | { accessToken: string } | null;
};

const providers: Record<
  SocialProviderId,
  { server: SocialProvider; name: string; token: 'idToken' | 'accessToken' }
> = {
  apple: { server: 'APPLE', name: 'social.apple', token: 'idToken' },
  google: { server: 'GOOGLE', name: 'social.google', token: 'idToken' },
  kakao: { server: 'KAKAO', name: 'social.kakaotalk', token: 'accessToken' },
  facebook: { server: 'FACEBOOK', name: 'social.facebook', token: 'accessToken' },
  line: { server: 'LINE', name: 'social.line', token: 'accessToken' },
};

const ORDER_IN: Partial<Record<LanguageCode, SocialProviderId[]>> = {
  ko: ['google', 'kakao', 'facebook', 'line'],
  ja: ['google', 'line', 'kakao', 'facebook'],
  tw: ['google', 'line', 'kakao', 'facebook'],
};
const ORDER_ELSEWHERE: SocialProviderId[] = ['google', 'facebook', 'kakao', 'line'];

export const orderProviders = (
  language: LanguageCode,
  isAppleSupported: boolean,
): SocialProviderId[] => {
  const order = ORDER_IN[language] ?? ORDER_ELSEWHERE;
  return isAppleSupported ? ['apple', ...order] : order;
};

/** The text key of a provider's name; the id comes from storage and may be none that is offered today. */
export const providerNameKey = (id: string | undefined) =>
  id && Object.hasOwn(providers, id) ? providers[id as SocialProviderId].name : undefined;

export const socialLogin = {
  getSupportedSocialProviders: () => orderProviders(defaultLanguage, socialSignIn.isAppleSupported),

  /** Without `data` the user has cancelled. */
  async requestSocialLogin(id: SocialProviderId): Promise<SocialLoginResult> {
    // Attempts count, whatever becomes of them.
    analyticsHub.updateUserProperty({
      property: { key: UserCustomProperty.SIGNUP_METHOD, value: id },
      clients: [Airbridge, GoogleAnalytics, Hackle, Notifly],
    });
    analyticsHub.track({
      event: { key: AirbridgeStandardEventKey.USER_SIGNIN, airbridgeOptions: { action: id } },
      clients: [Airbridge],
    });

    const { server, token: tokenName } = providers[id];
    const token = await socialSignIn.requestToken(server);
    const data = tokenName === 'idToken' ? { idToken: token } : { accessToken: token };
    return { provider: server, data: token ? (data as SocialLoginResult['data']) : null };
  },
};

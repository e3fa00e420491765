import { array, create, type Infer, nonempty, string, type } from 'superstruct';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { RemoteConfigKey } from '#/app/flags/keys';
import { useRemoteConfig } from '#/platform/experiments';

const fallbackAd = type({ imgUris: nonempty(array(type({ uri: string() }))) });
type FallbackAd = Infer<typeof fallbackAd>;

const DEFAULT_AD: FallbackAd = {
  imgUris: [{ uri: `${EXTERNAL_LINK.HOMEPAGE}upload/ad/fallback/default/1.png` }],
};

/** The pictures of the in-house ad, once the remote configuration has come. */
export const useFallbackAd = (): { value?: FallbackAd } => {
  const { isLoaded, get } = useRemoteConfig();
  return isLoaded ? { value: parse(get(RemoteConfigKey.FALLBACK_AD, '')) } : {};
};

/** One bad remote value must not take a page down for everybody. */
const parse = (text: string) => {
  try {
    return create(JSON.parse(text), fallbackAd);
  } catch {
    return DEFAULT_AD;
  }
};

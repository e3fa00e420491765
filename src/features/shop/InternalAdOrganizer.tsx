import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import { nullable, string, type } from 'superstruct';
import type { InternalAdQuery } from '#/__generated__/InternalAdQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { toLocale } from '#/locales/i18n';
import { internalAdQuery } from '#/operations/internalAd/InternalAd';
import { openLink } from '#/platform/links';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { Touchable } from '#/ui/buttons/Touchable';
import { Picture } from '#/ui/views/Picture';

const houseBanner = nullable(type({ imageUrl: string(), url: string(), title: string() }));

/** The shop's own advertisement. The shop keeps its place free until it knows that there is none. */
export function InternalAdOrganizer() {
  const ad = useInternalAd();
  if (ad === null) return null;
  if (!ad) return <View style={styles.box} />;

  const open = () => {
    openLink(ad.url).catch((error) =>
      errorUtils.capture({ error, message: 'house banner link error' }),
    );
    track(EventKey.SHOP_BANNER_CLICK);
  };
  return (
    <Touchable accessibilityRole="link" aria-label={ad.title} onPress={open} style={styles.box}>
      <Picture source={{ uri: ad.imageUrl }} style={styles.picture} />
    </Touchable>
  );
}

/** The last visit's until there is an answer; null for none, and undefined while nobody knows. */
const useInternalAd = () => {
  const environment = useRelayEnvironment();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const isPremium = useGlobalStore((state) => state.isPremiumCouple);
  const [ad, setAd] = useState(() => keyValueStorage.getObject(STORAGE.HOUSE_BANNER, houseBanner));
  useEffect(() => {
    const locale = toLocale(coupleLocale);
    const request = fetchQuery<InternalAdQuery>(
      environment,
      internalAdQuery,
      { input: { locale, isPremium, availableOnly: true } },
      { fetchPolicy: 'store-or-network' },
    ).subscribe({
      next({ internalAds }) {
        const { imageUrl, url, title } = internalAds?.edges[0]?.node ?? {};
        const latest = imageUrl && url ? { imageUrl, url, title: title ?? '' } : null;
        keyValueStorage.setObject(STORAGE.HOUSE_BANNER, latest);
        // The tabs must not move down under a finger: a first banner comes with the next visit.
        setAd((shown) => (shown === null ? null : latest));
      },
      error: (error: Error) => errorUtils.capture({ error, message: 'house banner error' }),
    });
    return () => request.unsubscribe();
  }, [environment, coupleLocale, isPremium]);
  return ad;
};

const styles = {
  // Wide screens cut its ends off, narrow ones show it smaller.
  box: { width: '100%', maxHeight: 64, aspectRatio: 375 / 64, marginTop: 5 },
  picture: { width: '100%', height: '100%' },
} as const;

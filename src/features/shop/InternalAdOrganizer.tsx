import { useEffect, useState } from 'react';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type {
  InternalAdQuery,
  InternalAdQuery$data,
} from '#/__generated__/InternalAdQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { toLocale } from '#/locales/i18n';
import { internalAdQuery } from '#/operations/internalAd/InternalAd';
import { openLink } from '#/platform/links';
import { Touchable } from '#/ui/buttons/Touchable';
import { Picture } from '#/ui/views/Picture';

/** The shop's own advertisement. Without one, the shop simply has more room: it neither waits nor fails. */
export function InternalAdOrganizer() {
  const { imageUrl, url, title } = useInternalAd() ?? {};
  if (!imageUrl || !url) return null;

  const open = () => {
    openLink(url).catch((error) =>
      errorUtils.capture({ error, message: 'house banner link error' }),
    );
    track(EventKey.SHOP_BANNER_CLICK);
  };
  return (
    <Touchable accessibilityRole="link" aria-label={title ?? ''} onPress={open} style={styles.box}>
      <Picture source={{ uri: imageUrl }} style={styles.picture} />
    </Touchable>
  );
}

const useInternalAd = () => {
  const environment = useRelayEnvironment();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const isPremium = useGlobalStore((state) => state.isPremiumCouple);
  const [ads, setAds] = useState<InternalAdQuery$data['internalAds']>();
  useEffect(() => {
    const locale = toLocale(coupleLocale);
    const request = fetchQuery<InternalAdQuery>(
      environment,
      internalAdQuery,
      { input: { locale, isPremium, availableOnly: true } },
      { fetchPolicy: 'store-or-network' },
    ).subscribe({
      next: ({ internalAds }) => setAds(internalAds),
      error: (error: Error) => {
        setAds(null);
        errorUtils.capture({ error, message: 'house banner error' });
      },
    });
    return () => request.unsubscribe();
  }, [environment, coupleLocale, isPremium]);
  return ads?.edges[0]?.node;
};

const styles = {
  // Wide screens cut its ends off, narrow ones show it smaller.
  box: { width: '100%', maxHeight: 64, aspectRatio: 375 / 64, marginTop: 5 },
  picture: { width: '100%', height: '100%' },
} as const;

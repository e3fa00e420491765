import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { trackRevenue } from '#/app/ads/trackRevenue';
import type { AnalyticsEvent } from '#/app/analytics/analyticsHub';
import { AirbridgeStandardEventKey, EventKey } from '#/app/analytics/eventNames';
import { track, trackAttribution } from '#/app/analytics/track';
import { type AdEvent, createAd } from '#/platform/ads';
import { FallbackAdPopupBox } from './FallbackAdPopupBox';
import { setStatusBarHidden } from './setStatusBarHidden';
import { showAd } from './showAd';

const RELOAD_MS = 200;

type Options = {
  adId: string;
  properties: AnalyticsEvent['properties'];
  /** Fetches each ad before it is asked for. */
  loadsAhead?: boolean;
  onRewarded: (isStoodIn: boolean) => void;
  /** The network's ad is gone, seen to its end or not. */
  onClosed?: (isEarned: boolean) => void;
};

/** An ad for a reward. Where the network has none to show, our own stands in; the page draws it as `standIn`. */
export const useRewardedAd = ({ adId, properties, loadsAhead, onRewarded, onClosed }: Options) => {
  const [ad] = useState(() => createAd('rewarded', adId));
  const stage = useRef<'resting' | 'awaited' | 'shown'>('resting');
  const isEarned = useRef(false);
  const [isLoading, setIsLoading] = useState(false);
  const [isStoodIn, setIsStoodIn] = useState(false);

  const trackFailure = () =>
    trackAttribution(AirbridgeStandardEventKey.AD_IMPRESSION, { action: 'voluntary' });
  const rest = () => {
    stage.current = 'resting';
    setIsLoading(false);
  };
  const fail = () => {
    trackFailure();
    rest();
    setIsStoodIn(true);
  };
  const show = () => {
    stage.current = 'shown';
    showAd(ad).then(rest, fail);
  };

  const onAdEvent = useEffectEvent((event: AdEvent) => {
    switch (event.type) {
      case 'loaded':
        if (stage.current === 'awaited') show();
        break;
      case 'opened':
        setStatusBarHidden(true);
        setIsLoading(false);
        track(EventKey.AD_PAGEVIEW, properties);
        break;
      case 'earned':
        isEarned.current = true;
        onRewarded(false);
        track(EventKey.AD_WATCH_SUCCESS, properties);
        break;
      case 'closed':
        setStatusBarHidden(false);
        onClosed?.(isEarned.current);
        if (loadsAhead || !isEarned.current) setTimeout(() => ad.load(), RELOAD_MS);
        break;
      case 'error':
        // An ad that was only fetched ahead is fetched anew by the press.
        if (stage.current === 'awaited') fail();
        else trackFailure();
        break;
      case 'paid':
        trackRevenue('reward', adId, event.revenue);
        break;
    }
  });
  useEffect(() => ad.subscribe((event) => onAdEvent(event)), [ad]);
  useEffect(() => {
    if (loadsAhead) ad.load();
  }, [ad, loadsAhead]);

  return {
    /** On its way, after a press. */
    isLoading,
    watch() {
      if (stage.current !== 'resting') return;
      isEarned.current = false;
      if (ad.isLoaded) {
        show();
        return;
      }
      stage.current = 'awaited';
      setIsLoading(true);
      ad.load();
    },
    /** Keeps away an ad that is still on its way. */
    cancel() {
      if (stage.current === 'awaited') rest();
    },
    standIn: (
      <FallbackAdPopupBox
        isVisible={isStoodIn}
        onPressRewardedCallback={() => {
          setIsStoodIn(false);
          onRewarded(true);
          if (loadsAhead) ad.load();
        }}
        properties={properties}
      />
    ),
  };
};

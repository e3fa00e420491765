import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { trackRevenue } from '#/app/ads/trackRevenue';
import type { AnalyticsEvent } from '#/app/analytics/analyticsHub';
import { AirbridgeStandardEventKey, EventKey } from '#/app/analytics/eventNames';
import { track, trackAttribution } from '#/app/analytics/track';
import { type AdEvent, createAd } from '#/platform/ads';
import { setStatusBarHidden } from './setStatusBarHidden';
import { showAd } from './showAd';

const RELOAD_MS = 200;

type Options = {
  adId: string;
  onRewarded: () => void;
  /** Rewarded or not. */
  onAdClosedCallback?: () => void;
  /** Without them, neither the showing nor the reward is reported. */
  eventProperties?: AnalyticsEvent['properties'];
};

/** One rewarded ad at a time. What to do about a failure, `isError`, is its owner's choice. */
export const useRewardedAd = ({
  adId,
  onRewarded,
  onAdClosedCallback,
  eventProperties,
}: Options) => {
  const [rewardedAd, setRewardedAd] = useState(() => createAd('rewarded', adId));
  const [isAdDisplaying, setIsAdDisplaying] = useState(false);
  const [isError, setIsError] = useState(false);
  const isShowPending = useRef(false);
  const isEarned = useRef(false);

  const trackAd = (key: EventKey) => {
    if (eventProperties) track(key, eventProperties);
  };

  const fail = ({ isAwaited = true } = {}) => {
    isShowPending.current = false;
    setIsAdDisplaying(false);
    // An ad that was only being prepared is asked for anew when somebody wants it.
    if (isAwaited) setIsError(true);
    trackAttribution(AirbridgeStandardEventKey.AD_IMPRESSION, { action: 'voluntary' });
  };
  const show = () => {
    showAd(rewardedAd).catch(() => fail());
  };

  const onAdEvent = useEffectEvent((event: AdEvent) => {
    switch (event.type) {
      case 'loaded':
        if (!isShowPending.current) break;
        // Loaded twice, it is shown once.
        isShowPending.current = false;
        show();
        break;
      case 'opened':
        setStatusBarHidden(true);
        setIsAdDisplaying(false);
        isEarned.current = false;
        trackAd(EventKey.AD_PAGEVIEW);
        break;
      case 'earned':
        isEarned.current = true;
        onRewarded();
        trackAd(EventKey.AD_WATCH_SUCCESS);
        break;
      case 'closed':
        setStatusBarHidden(false);
        onAdClosedCallback?.();
        if (!isEarned.current) setTimeout(() => rewardedAd.load(), RELOAD_MS);
        break;
      case 'error':
        fail({ isAwaited: isShowPending.current });
        break;
      case 'paid':
        trackRevenue('reward', adId, event.revenue);
        break;
    }
  });
  useEffect(() => rewardedAd.subscribe((event) => onAdEvent(event)), [rewardedAd]);

  return {
    rewardedAd,
    isAdDisplaying,
    isError,
    showRewardedAd: () => {
      if (isAdDisplaying) return;
      if (rewardedAd.isLoaded) {
        show();
        return;
      }
      isShowPending.current = true;
      setIsAdDisplaying(true);
      rewardedAd.load();
    },
    loadAd: () => rewardedAd.load(),
    resetAd: () => {
      setRewardedAd(createAd('rewarded', adId));
      isShowPending.current = false;
      isEarned.current = false;
      setIsError(false);
      setIsAdDisplaying(false);
    },
  };
};

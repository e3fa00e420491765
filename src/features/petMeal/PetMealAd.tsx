import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { FallbackAdPopupBox } from '#/features/ads/FallbackAdPopupBox';
import { useRewardedAd } from '#/features/ads/useRewardedAd';

const AD_PROPERTIES = { ad_type: 'voluntary', previous_screen: 'feed_pet' };

export type PetMealAdHandle = { showAd: () => void; loadAd: () => void };

type Props = {
  ref: Ref<PetMealAdHandle>;
  onRewarded: () => void;
  onFallbackAdRewarded: () => void;
  /** Rewarded or not. */
  onClosed: () => void;
  /** Somebody waited for an ad that can't be shown. The next time our own stands in for it. */
  onFailed: () => void;
  renderLoadingAnimation: () => ReactNode;
};

/** The ad before a meal. It is loaded ahead, so that it can follow the press at once. */
export function PetMealAd({
  ref,
  onRewarded,
  onFallbackAdRewarded,
  onClosed,
  onFailed,
  renderLoadingAnimation,
}: Props) {
  const [isStoodIn, setIsStoodIn] = useState(false);
  const { rewardedAd, isAdDisplaying, isError, showRewardedAd, loadAd, resetAd } = useRewardedAd({
    adId: ADMOB_ID.ATTENDANCE_REWARDED_ID,
    onRewarded,
    onAdClosedCallback: onClosed,
    eventProperties: AD_PROPERTIES,
  });
  useEffect(() => {
    rewardedAd.load();
  }, [rewardedAd]);

  const tellFailure = useEffectEvent(onFailed);
  useEffect(() => {
    if (isError) tellFailure();
  }, [isError]);

  useImperativeHandle(ref, () => ({
    loadAd,
    showAd() {
      setIsStoodIn(isError);
      if (!isError) showRewardedAd();
    },
  }));

  return (
    <>
      {isAdDisplaying && renderLoadingAnimation()}
      <FallbackAdPopupBox
        isVisible={isStoodIn}
        onPressRewardedCallback={() => {
          setIsStoodIn(false);
          resetAd();
          onFallbackAdRewarded();
          onClosed();
        }}
        properties={AD_PROPERTIES}
      />
    </>
  );
}

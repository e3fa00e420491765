/*
 * Runs the daily attendance popup, from the offer to the pebbles landing. `DailyPebbles` starts
 * with the plain amount and turns to the doubled one for gold or a watched ad; either way
 * `useAttendance` sends the request. If no answer comes, the watched ad is handed up to the outer
 * component, which outlives the popup and gives it back at the next opening on the same day.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { useServerDay } from '#/app/hooks/useServerDay';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useRewardedAd } from '#/features/ads/useRewardedAd';
import { DAILY_PEBBLES } from '#/rules';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredNumber } from '#/storage/useStored';
import { MineralConfirmPopupBox } from '#/ui/currency/MineralConfirmPopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { RewardAdPopupBox } from './RewardAdPopupBox';
import { useAttendance } from './useAttendance';

const AD_PROPERTIES = { ad_type: 'voluntary', previous_screen: 'check_daily_attendance' };

type Props = {
  isOpen: boolean;
  /** The pebbles have flown to the balance. */
  onEndGetRewardProcess: () => void;
};

/** The day's pebbles for showing up. An ad doubles them, and so does gold. */
export function RewardAdPortalOrganizer({ isOpen, onEndGetRewardProcess }: Props) {
  const { t } = useTranslation();
  const day = useServerDay();
  // Kept out here because the popup's content loses its state on closing. The day is stored along
  // with it, so that yesterday's ad does not double today's pebbles.
  const [unpaid, setUnpaid] = useState<{ day: number; ad?: WatchedAd }>();
  return (
    <PopupModal visible={isOpen} label={t('sp0315.title')}>
      <DailyPebbles
        unpaidAd={unpaid?.day === day ? unpaid.ad : undefined}
        onNoAnswer={(ad) => setUnpaid({ day, ad })}
        onEnd={onEndGetRewardProcess}
      />
    </PopupModal>
  );
}

type WatchedAd = 'ad' | 'standIn';
type DailyPebblesProps = {
  /** Watched today for pebbles that never came. */
  unpaidAd?: WatchedAd;
  onNoAnswer: (watched?: WatchedAd) => void;
  onEnd: () => void;
};

/** Lives as long as the popup is open, so that every day begins with the offer. */
function DailyPebbles({ unpaidAd, onNoAnswer, onEnd }: DailyPebblesProps) {
  const { t } = useTranslation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const [storedPebbles] = useStoredNumber(STORAGE.ATTENDANCE_PEBBLE);
  // `||` rather than `??`, so that a stored 0 also falls back to the default.
  const dailyPebbles = storedPebbles || DAILY_PEBBLES;
  // The unpaid ad counts as the starting value, so a retry opens directly on the doubled amount.
  const [watched, setWatched] = useState(unpaidAd);
  const attend = useAttendance(() => onNoAnswer(watched));
  const { watch, cancel, isLoading, standIn } = useRewardedAd({
    adId: ADMOB_ID.ATTENDANCE_REWARDED_ID,
    properties: AD_PROPERTIES,
    onRewarded: (isStoodIn) => isStoodIn && setWatched('standIn'),
    onClosed: () => setWatched('ad'),
  });

  const isBonus = isPremiumCouple || watched !== undefined;
  // Gold and an ad do not add up: 10 pebbles become 20 with either or both.
  const pebbleAmount = isBonus ? 2 * dailyPebbles : dailyPebbles;
  // For gold couples `hasWatchedAd` is false even if an ad was watched. It goes to analytics,
  // while `isBonus` goes to the server.
  const takePebbles = () =>
    attend({ pebbleAmount, isBonus, hasWatchedAd: isBonus && !isPremiumCouple });
  const end = () => {
    onEnd();
    if (watched === 'standIn') return;
    trackAttribution(AirbridgeStandardEventKey.AD_CLICK, { action: 'attendance_reward' });
  };

  if (isBonus)
    return (
      <MineralConfirmPopupBox
        amount={pebbleAmount}
        title={t(isPremiumCouple ? 'sp0317.title' : 'sp0318.title')}
        description={t(isPremiumCouple ? 'sp0318.descriptionGold' : 'sp0318.description')}
        onPressConfirm={takePebbles}
        onEndAnimation={end}
      />
    );
  return (
    <>
      <RewardAdPopupBox
        amount={pebbleAmount}
        onPressAd={watch}
        onPressSkip={() => {
          // Cancelled first, so that an ad still loading does not open over the flying pebbles.
          cancel();
          takePebbles();
        }}
        onEndAnimation={end}
        isAdLoading={isLoading}
        disableAdButton={isLoading}
      />
      {standIn}
    </>
  );
}

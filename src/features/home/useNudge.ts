/*
 * Counts nudges and decides what a press does: send one, or first clear a used-up count. The count
 * lives twice, as state in useForkNotification, which drives title and press, and in storage,
 * which provides the start value; startAnew resets both. A nudge enters storage once the server
 * has confirmed it. When the limit is reached without gold, an interstitial is asked for ahead of
 * the press, and a press that clears the count sends no nudge itself.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { QnaForkMutation } from '#/__generated__/QnaForkMutation.graphql';
import { AirbridgeStandardEventKey, EventKey } from '#/app/analytics/eventNames';
import { track, trackAttribution } from '#/app/analytics/track';
import { MAX_FORK_COUNT } from '#/app/config/constants';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { STARTING_FORK_COUNT, useForkNotification } from '#/app/hooks/useForkNotification';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { showInterstitial } from '#/features/ads/showInterstitial';
import { trackInterstitial } from '#/features/ads/trackInterstitial';
import { useInterstitial } from '#/features/ads/useInterstitial';
import { qnaForkMutation } from '#/operations/qna/Qna';
import { showSnackbar } from '#/platform/snackbar';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { commonUtils } from '#/utils/commonUtils';
import { partnerWasQuicker } from './partnerWasQuicker';

const { haptics } = commonUtils;

export const NUDGE_AD_PROPERTIES = { ad_type: 'voluntary', previous_screen: 'poke_qna' };

/**
 * Without a stored value, as before the first nudge, counting begins at the starting count.
 */
const getStoredCount = () => keyValueStorage.getNumber(STORAGE.FORK_COUNT) ?? STARTING_FORK_COUNT;

type Options = {
  partnerName: string;
  qnaNumber: number;
  /** Shows an ad of our own where the network has none. */
  showFallbackAd: () => void;
};

/** Asks the partner for their answer. Without gold, every ten nudges cost an ad. */
export const useNudge = ({ partnerName, qnaNumber, showFallbackAd }: Options) => {
  const { t } = useTranslation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const [forkQnaAnswer] = useMutation<QnaForkMutation>(qnaForkMutation);

  const nudge = () =>
    forkQnaAnswer({
      variables: {},
      onCompleted() {
        haptics.impactAsync(haptics.ImpactFeedbackStyle.Light);
        // Storage is read again here, not taken from the render, so the increment builds on the
        // latest count. A failed nudge never gets this far and leaves the stored count as it is.
        keyValueStorage.set(STORAGE.FORK_COUNT, getStoredCount() + 1);
        // The `||` also catches an empty name, which would otherwise leave a gap in the message.
        const response = t('snackbar.forkResponse', {
          opponent: partnerName || t('snackbar.alarmNoPartner'),
        });
        showSnackbar({ text: `${t('snackbar.forkTitle')}\n${response}`, duration: 'long' });
        track(EventKey.QNA_POKE_ICON_CLICK, { qna_number: qnaNumber });
        trackAttribution(AirbridgeStandardEventKey.AD_CLICK, { action: 'fork_reward' });
      },
      onError: explainFailure({ CF0001: partnerWasQuicker }),
    });
  const [{ fork, resetForkCount }, { forkCount }] = useForkNotification({
    forkFunction: nudge,
    forkLimit: MAX_FORK_COUNT,
    startingForkCount: getStoredCount(),
  });

  // Applies to gold couples as well; needsAd is what sets them apart. With a limit of 10, a count
  // of 9 still sends and a count of 10 doesn't.
  const isUsedUp = forkCount >= MAX_FORK_COUNT;
  const needsAd = isUsedUp && !isPremiumCouple;
  const ad = useNudgeAd(needsAd);

  // Both have to go together: resetting state alone would bring the used-up count back at the next
  // start, resetting storage alone would keep the button blocked now.
  const startAnew = () => {
    resetForkCount();
    keyValueStorage.set(STORAGE.FORK_COUNT, STARTING_FORK_COUNT);
  };

  // Below the limit it nudges; at the limit gold resets for free, a failed ad is replaced by the
  // fallback, and a loaded ad is shown. If the ad is neither failed nor loaded, the press does
  // nothing and the count stays, so a later press can try again.
  const press = () => {
    if (!isUsedUp) fork();
    else if (!needsAd) startAnew();
    else if (ad.hasFailed) {
      showFallbackAd();
      startAnew();
    } else if (ad.show()) startAnew();
  };

  return {
    title: needsAd ? t('sp0307.forkCharge') : t('sp0307.fork'),
    press,
  };
};

/**
 * Passes isNeeded on to useInterstitial, so that the ad is requested when the count runs out and
 * not for gold couples.
 */
const useNudgeAd = (isNeeded: boolean) => {
  const ad = useInterstitial(ADMOB_ID.FORK_FULLSCREEN_ID, isNeeded);
  const [hasFailed, setHasFailed] = useState(false);
  // Each event overwrites the flag, so a later event of another type takes the failure back. What
  // subscribe returns serves as the effect's cleanup.
  useEffect(() => ad.subscribe(({ type }) => setHasFailed(type === 'error')), [ad]);

  return {
    hasFailed,
    /** Tells whether there was one to show. */
    show() {
      // The false result keeps press from resetting the count for an ad that nobody saw.
      if (!ad.isLoaded) return false;
      showInterstitial(ad);
      trackInterstitial(NUDGE_AD_PROPERTIES);
      return true;
    },
  };
};

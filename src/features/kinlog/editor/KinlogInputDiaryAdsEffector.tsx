import { useEffect, useState } from 'react';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useInterstitial } from '#/features/ads/useInterstitial';
import { scheduleUtils } from '#/features/calendar/scheduleUtils';
import { useKinlogInputDiaryStore } from './useKinlogInputDiaryStore';

/** Holds the ad that may follow a saved entry, and tells of the entry once nothing covers the page. */
export function KinlogInputDiaryAdsEffector() {
  const { coupleLocale, isPremiumCouple } = useGlobalStore();
  const { snackBarKinlogEvents, initializeSnackBarKinlogEvents, initializeAdActions } =
    useKinlogInputDiaryStore();
  const ad = useInterstitial(ADMOB_ID.KINLOG_CREATE_FULL, !isPremiumCouple);
  const [isClosed, setIsClosed] = useState(false);

  useEffect(() => {
    initializeAdActions({ showAd: () => ad.show().catch(() => {}) });
    return ad.subscribe(({ type }) => {
      if (type === 'closed') setIsClosed(true);
    });
  }, [ad, initializeAdActions]);

  useEffect(() => {
    if (!isPremiumCouple) setIsClosed(false);
  }, [isPremiumCouple]);

  useEffect(() => {
    if (!snackBarKinlogEvents || !(isPremiumCouple || isClosed)) return;
    scheduleUtils.showCalendarEventSnackbar(snackBarKinlogEvents, coupleLocale);
    initializeSnackBarKinlogEvents();
  }, [
    snackBarKinlogEvents,
    isPremiumCouple,
    isClosed,
    coupleLocale,
    initializeSnackBarKinlogEvents,
  ]);
  return null;
}

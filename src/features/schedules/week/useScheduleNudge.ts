/*
 * Gives the caller a press handler that sends a reminder for one schedule, and a flag telling
 * whether an ad stands in the way. The count kept by useForkNotification decides what a press
 * does: below the limit it sends, at the limit it resets the count, and couples without premium
 * have to be shown an ad first.
 */
import { useTranslation } from 'react-i18next';
import type { CalendarForkMutation } from '#/__generated__/CalendarForkMutation.graphql';
import { MAX_FORK_COUNT } from '#/app/config/constants';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { useForkNotification } from '#/app/hooks/useForkNotification';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useInterstitial } from '#/features/ads/useInterstitial';
import { showKinlogAd } from '#/features/schedules/showKinlogAd';
import { calendarForkMutation } from '#/operations/calendar/Calendar';
import { showSnackbar } from '#/platform/snackbar';

/** Reminds the partner of a schedule. Without gold, every ten nudges cost an ad. */
export const useScheduleNudge = (partner: string) => {
  const { t } = useTranslation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const [forkCalendar] = useMutation<CalendarForkMutation>(calendarForkMutation);
  const [{ fork, resetForkCount }, { forkCount }] = useForkNotification<string>({
    forkLimit: MAX_FORK_COUNT,
    forkFunction: (id) =>
      forkCalendar({
        variables: { input: { id } },
        onCompleted: () =>
          showSnackbar({ text: t('kinlog.notiScheduleSent', { partner }), duration: 'long' }),
        onError: explainFailure(),
      }),
  });

  const isUsedUp = forkCount >= MAX_FORK_COUNT;
  // Also switches the interstitial hook, so both the hook and the caller go by the same condition.
  const needsAd = isUsedUp && !isPremiumCouple;
  const ad = useInterstitial(ADMOB_ID.KINLOG_FORK_FULL, needsAd);

  // A press at the limit doesn't call fork. While no ad is loaded it only asks for one and leaves
  // the count alone, so a later press can still show the ad.
  const press = (id: string) => {
    if (!isUsedUp) fork(id);
    else if (!needsAd) resetForkCount();
    else if (ad.isLoaded) {
      showKinlogAd(ad, ADMOB_ID.KINLOG_FORK_FULL);
      resetForkCount();
    } else ad.load();
  };
  return { press, needsAd };
};

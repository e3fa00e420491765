import { min } from 'date-fns/min';
import { useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import type { CalendarCreateMutation } from '#/__generated__/CalendarCreateMutation.graphql';
import type { CalendarUpdateMutation } from '#/__generated__/CalendarUpdateMutation.graphql';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { explainChange } from '#/app/errors/explainChange';
import { useMutation } from '#/app/graphql/useMutation';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useInterstitial } from '#/features/ads/useInterstitial';
import { dayOfSchedule } from '#/features/calendar/dayOfSchedule';
import { type CalendarEvent, scheduleUtils } from '#/features/calendar/scheduleUtils';
import type { Seal } from '#/features/calendar/seals/sealThemes';
import { useKinlogSealsQuery } from '#/features/calendar/seals/useKinlogSealsQuery';
import { useWritingFailure } from '#/features/calendar/useWritingFailure';
import { showKinlogAd } from '#/features/schedules/showKinlogAd';
import type { Schedule } from '#/features/schedules/useSchedules';
import { areSchedulesThere } from '#/operations/calendar/areSchedulesThere';
import { calendarCreateMutation, calendarUpdateMutation } from '#/operations/calendar/Calendar';
import { calendarCreateUpdater } from '#/operations/calendar/calendarCreateUpdater';
import { googleAnalytics } from '#/platform/analytics';
import { getTimeZone } from '#/platform/timeZone';
import { commonUtils } from '#/utils/commonUtils';

const AFTER_CLOSING_MS = 1000;
const AFTER_AD_MS = 500;
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Every other time, an ad follows what couples without gold save. */
const getAdExposure = () => Math.random() < 0.5;

type Form = { title: string; seal?: Seal; days: readonly Date[] };
export type Saving = {
  isSaving: boolean;
  onSaving: (isSaving: boolean) => void;
  onSaved: () => void;
};
type Options = Saving & { onCreated?: (firstDay: Date) => void };

/** Sends what the editor has gathered. A failure leaves the editor as it is. */
export const useScheduleSaving = ({ isSaving, onSaving, onSaved, onCreated }: Options) => {
  const { coupleLocale, isPremiumCouple } = useGlobalStore();
  const loadSeals = useKinlogSealsQuery();
  const [create] = useMutation<CalendarCreateMutation>(calendarCreateMutation);
  const [update] = useMutation<CalendarUpdateMutation>(calendarUpdateMutation);
  const [form] = useState(commonUtils.randomUUID);

  const [isAdWanted] = useState(() => !isPremiumCouple && getAdExposure());
  const ad = useInterstitial(ADMOB_ID.KINLOG_CREATE_FULL, isAdWanted);

  const environment = useRelayEnvironment();
  const writingFailure = useWritingFailure();
  const endBy = (explain: (error: Error) => void) => (error: Error) => {
    onSaving(false);
    explain(error);
  };
  /** Outlives the editor: the message comes once nothing covers the page. */
  const finish = async (event: CalendarEvent) => {
    onSaved();
    await pause(AFTER_CLOSING_MS);
    if (ad.isLoaded) {
      await showKinlogAd(ad, ADMOB_ID.KINLOG_CREATE_FULL);
      await pause(AFTER_AD_MS);
    }
    scheduleUtils.showCalendarEventSnackbar(event, coupleLocale);
  };
  const findSealId = async (seal: Seal) => scheduleUtils.getSealId(seal, await loadSeals());

  return {
    async create({ title, seal, days }: Form) {
      if (isSaving || !title || !seal || !days.length) return;
      onSaving(true);
      const onError = endBy(writingFailure);
      googleAnalytics.logEvent(ANALYTICS.kinlog_confirm_press);
      const sealId = await findSealId(seal).catch(onError);
      if (sealId === undefined) return;
      const startAts = scheduleUtils.convertScheduleDatesToString(days);
      create({
        variables: { input: { title, sealId, startAts, timezone: getTimeZone() } },
        cacheConfig: { metadata: { form } },
        updater: calendarCreateUpdater,
        onCompleted() {
          const firstDay = min([...days]);
          finish({
            activityType: 'submit',
            scheduleTitle: title,
            scheduleDate: firstDay,
            extraDays: days.length,
          });
          onCreated?.(firstDay);
          scheduleUtils.logScheduledDetail({ seal: { ...seal, isPremium: isPremiumCouple }, days });
        },
        onError,
      });
    },

    async update(schedule: Schedule, { title, seal }: Partial<Form>) {
      if (isSaving) return;
      onSaving(true);
      const onError = endBy(explainChange(() => areSchedulesThere(environment, [schedule.id])));
      googleAnalytics.logEvent(
        title ? ANALYTICS.kinlog_saveSealEdit_press : ANALYTICS.kinlog_saveTitleEdit_press,
      );
      const sealId = seal && (await findSealId(seal).catch(onError));
      if (seal && sealId === undefined) return;
      update({
        variables: { input: { id: schedule.id, title, sealId: sealId ?? undefined } },
        onCompleted({ updateCalendar }) {
          finish({
            activityType: 'update',
            scheduleTitle: updateCalendar?.title,
            scheduleDate: dayOfSchedule(schedule),
            extraDays: 0,
          });
        },
        onError,
      });
    },
  };
};

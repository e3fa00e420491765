/*
 * Opens an action sheet for a schedule and carries out what is picked there: pinning, editing the
 * title or seal, or deleting. Pinning and deleting send their mutations from here and close the
 * card, while editing is handed to the caller through onEdit. The hook returns the function that
 * opens the sheet and a flag for a running deletion.
 */
import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import type { CalendarDeleteMutation } from '#/__generated__/CalendarDeleteMutation.graphql';
import type { CalendarSwapRepresentedMutation } from '#/__generated__/CalendarSwapRepresentedMutation.graphql';
import type { CalendarUpdateMutation } from '#/__generated__/CalendarUpdateMutation.graphql';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { explainChange } from '#/app/errors/explainChange';
import { useMutation } from '#/app/graphql/useMutation';
import type { EditStep } from '#/features/schedules/editor/AddScheduleOrganizer';
import type { Schedule } from '#/features/schedules/useSchedules';
import { areSchedulesThere } from '#/operations/calendar/areSchedulesThere';
import {
  calendarDeleteMutation,
  calendarSwapRepresentedMutation,
  calendarUpdateMutation,
} from '#/operations/calendar/Calendar';
import { showActionSheet } from '#/platform/actionSheet';
import { Alert } from '#/platform/alert';
import { googleAnalytics } from '#/platform/analytics';

type Options = {
  /** All schedules of the day in view. */
  schedules: readonly Schedule[];
  onEdit: (schedule: Schedule, step: EditStep) => void;
  closeCard: () => void;
};

/** Pins, changes or deletes a schedule. */
export const useScheduleOptions = ({ schedules, onEdit, closeCard }: Options) => {
  const { t } = useTranslation();
  const [update] = useMutation<CalendarUpdateMutation>(calendarUpdateMutation);
  const [swap] = useMutation<CalendarSwapRepresentedMutation>(calendarSwapRepresentedMutation);
  const [remove, isDeleting] = useMutation<CalendarDeleteMutation>(calendarDeleteMutation);
  const environment = useRelayEnvironment();
  // Builds the error handler for a change. It is given the ids the change touched, so that it can
  // check whether those schedules still exist.
  const explain = (ids: string[], onGone?: () => void) =>
    explainChange(() => areSchedulesThere(environment, ids), onGone);

  // Keeps one pin within the day in view, since the pinned schedule is sought only in schedules.
  // With A pinned, choosing B sends a swap that sets B to true and A to false; choosing A itself
  // sends an update that sets A to false.
  const togglePin = ({ id, isRepresented }: Schedule) => {
    const input = { id, isFirstOrder: !isRepresented };
    // The schedule itself is left out, so that a swap never sets and unsets the same id.
    const pinned = schedules.find((other) => other.isRepresented && other.id !== id);
    if (isRepresented || !pinned) update({ variables: { input }, onError: explain([id]) });
    else
      swap({
        variables: {
          calendarToSet: input,
          calendarToUnset: { id: pinned.id, isFirstOrder: false },
        },
        onError: explain([id, pinned.id]),
      });
    // Runs as soon as the mutation is sent, without waiting for the answer.
    closeCard();
  };

  // Nothing is sent until the alert's delete button is pressed; cancelling leaves the card open.
  const askToDelete = ({ id }: Schedule) => {
    const deleteIt = () => {
      closeCard();
      // One that is gone already counts as deleted.
      remove({ variables: { id }, onError: explain([id], () => {}) });
      googleAnalytics.logEvent(ANALYTICS.kinlog_delete_press);
    };
    Alert.alert(t('kinlog.deleteSchedule'), '', [
      { text: t('common.delete'), style: 'destructive', onPress: deleteIt },
      { text: t('common.cancel'), style: 'cancel' },
    ]);
    googleAnalytics.logEvent(ANALYTICS.kinlog_deletePopup_imp);
  };

  const openOptions = (schedule: Schedule) => {
    // Position matters: the sheet answers with an index into this list. Delete has to stay last,
    // because the destructive index is the length minus one. With these four actions that is 3,
    // and cancel follows at 4.
    const actions = [
      {
        text: t(schedule.isRepresented ? 'kinlog.removeFirstSchedule' : 'kinlog.setFirstSchedule'),
        event: ANALYTICS.kinlog_mainNubbitSeal_press,
        act: () => togglePin(schedule),
      },
      {
        text: t('kinlog.editTitle'),
        event: ANALYTICS.kinlog_editTitle_press,
        act: () => onEdit(schedule, 'title'),
      },
      {
        text: t('kinlog.editSeal'),
        event: ANALYTICS.kinlog_editNubbitSeal_press,
        act: () => onEdit(schedule, 'seal'),
      },
      {
        text: t('common.delete'),
        event: ANALYTICS.kinlog_deleteSchedule_press,
        act: () => askToDelete(schedule),
      },
    ];
    googleAnalytics.logEvent(ANALYTICS.kinlog_scheduleOptions_press);
    showActionSheet(
      {
        options: [...actions.map(({ text }) => text), t('common.cancel')],
        cancelButtonIndex: actions.length,
        destructiveButtonIndex: actions.length - 1,
      },
      (index) => {
        googleAnalytics.logEvent(ANALYTICS.kinlog_scheduleOptions_imp);
        // Cancel's index lies one past the end, so it finds no action and nothing is run.
        const action = actions[index];
        if (!action) return;
        googleAnalytics.logEvent(action.event);
        action.act();
      },
    );
  };
  // The flag covers deletion only; pinning and unpinning don't raise it.
  return [openOptions, isDeleting] as const;
};

import { addYears } from 'date-fns/addYears';
import { useEffect } from 'react';
import { useToday } from '#/app/hooks/useToday';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { kinlogNotificationService } from '#/features/calendar/reminders/kinlogNotificationService';
import { useSchedules } from './useSchedules';

/** Plans the coming mornings by a list of its own: those that the pages show may hold other days only. */
export function ScheduleReminders() {
  const language = useGlobalStore((state) => state.coupleLocale);
  const today = useToday();
  const { schedules } = useSchedules(today, addYears(today, 1));
  useEffect(() => {
    if (!schedules) return;
    kinlogNotificationService.clearAndOrganizeIncomingScheduleNotifications({
      schedules: calendarUtils.filterFutureCalendars(schedules),
      language,
    });
  }, [schedules, language]);
  return null;
}

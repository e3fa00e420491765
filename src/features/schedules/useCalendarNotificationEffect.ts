import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { CalendarQuery } from '#/__generated__/CalendarQuery.graphql';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { dayOfSchedule } from '#/features/calendar/dayOfSchedule';
import { calendarQuery } from '#/operations/calendar/Calendar';

/** Gives the day of the schedule that a link has named. */
export const useCalendarNotificationEffect = (onArrival: (day: Date) => void) => {
  const environment = useRelayEnvironment();
  const navigation = useNavigation();
  const id = usePageParams(ScreenName.CALENDAR_MONTH_PAGE)?.notiId;
  const end = useEffectEvent((day?: Date) => {
    navigation.setParams({ notiId: undefined } as never);
    if (day) onArrival(day);
  });
  useEffect(() => {
    if (!id) return;
    const request = fetchQuery<CalendarQuery>(environment, calendarQuery, { id }).subscribe({
      next: ({ calendar }) => end(calendar ? dayOfSchedule(calendar) : undefined),
      error: () => end(),
    });
    return () => request.unsubscribe();
  }, [id, environment]);
};

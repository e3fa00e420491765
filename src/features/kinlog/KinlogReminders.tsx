import { addYears } from 'date-fns/addYears';
import { useEffect, useEffectEvent } from 'react';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { KinlogsPaginationFragment$key } from '#/__generated__/KinlogsPaginationFragment.graphql';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { useToday } from '#/app/hooks/useToday';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { kinlogNotificationService } from '#/features/calendar/reminders/kinlogNotificationService';
import { kinlogsPaginationFragment, kinlogsPaginationQuery } from '#/operations/kinlog/Kinlog';
import { getDaysInput } from './getDaysInput';
import { kinlogCalendarUtils } from './kinlogCalendarUtils';
import { entriesOf } from './kinlogTimelineListItemUtils';
import { useKinlogsPaginationQueryLoader } from './useKinlogsPaginationQueryLoader';
import { useQuietLoad } from './useQuietLoad';

/** Plans the coming mornings by a list of its own: those that the pages show may hold other days only. */
export function KinlogReminders() {
  const [year, load, dispose] = useKinlogsPaginationQueryLoader();
  const loadQuietly = useQuietLoad(load);
  useEffect(() => dispose, [dispose]);
  const today = useToday();
  const loadYear = useEffectEvent(() =>
    loadQuietly(getDaysInput(new Date(), addYears(new Date(), 1))),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day begins another year.
  useEffect(() => loadYear(), [today]);
  return year && <Planner year={year} />;
}

function Planner({ year }: { year: PreloadedQuery<KinlogsPaginationQuery> }) {
  const { kinlogs } = useFragment<KinlogsPaginationFragment$key>(
    kinlogsPaginationFragment,
    usePreloadedQuery<KinlogsPaginationQuery>(kinlogsPaginationQuery, year),
  );
  const language = useGlobalStore((state) => state.coupleLocale);
  useEffect(() => {
    const coming = kinlogCalendarUtils.filterFutureCalendars(entriesOf(kinlogs));
    kinlogNotificationService.planReminders(
      kinlogCalendarUtils.generateTopScheduleListByDate(coming),
      language,
    );
  }, [kinlogs, language]);
  return null;
}

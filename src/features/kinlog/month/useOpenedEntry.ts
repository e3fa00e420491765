import { useEffect } from 'react';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { KinlogQuery } from '#/__generated__/KinlogQuery.graphql';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useKinlogDayBottomSheetStore } from '#/features/kinlog/daySheet/useKinlogDayBottomSheetStore';
import { dayOf } from '#/features/kinlog/kinlogTimelineListItemUtils';
import { kinlogQuery } from '#/operations/kinlog/Kinlog';

/** Opens the day of the entry that a link or a message has led to. */
export const useOpenedEntry = () => {
  const environment = useRelayEnvironment();
  const params = usePageParams(ScreenName.KINLOG_CALENDAR_PAGE);
  const openDay = useKinlogDayBottomSheetStore((state) => state.open);
  // Whoever is led to the same entry once more brings the same id in new parameters.
  useEffect(() => {
    const id = params?.notiId;
    if (!id) return;
    const request = fetchQuery<KinlogQuery>(environment, kinlogQuery, { input: { id } }).subscribe({
      next({ kinlog }) {
        const eventDate = kinlog && dayOf(kinlog);
        if (eventDate) openDay({ eventDate, fromPage: 'CalendarPage' });
      },
      // It may be deleted by now.
      error() {},
    });
    return () => request.unsubscribe();
  }, [params, environment, openDay]);
};

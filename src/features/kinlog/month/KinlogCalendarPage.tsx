/*
 * Draws the page of one month, with a header above the grid. The month in view is held here
 * because both halves need it: the header shows it, and MonthOrganizer loads by it and reports a
 * change through setShown. The header stands outside the suspense boundary, so it stays in place
 * while the content below is loading.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ANALYTICS, EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { KINLOG_TUTORIAL_NOTION_URL } from '#/app/config/constants';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useToday } from '#/app/hooks/useToday';
import { ScreenName } from '#/app/routes/routeNames';
import { replace } from '#/app/routes/stackActions';
import { CalendarHeader } from '#/features/calendar/frame/CalendarHeader';
import { getYearMonth } from '#/features/calendar/grid/months';
import { useMonthReading } from '#/features/calendar/useMonthReading';
import { useAsStartPage } from '#/features/kinlog/startPage';
import { PencilOverlay } from '#/features/kinlog/timeline/PencilOverlay';
import { googleAnalytics } from '#/platform/analytics';
import { useOnce } from '#/ui/hooks/useOnce';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { MonthOrganizer } from './MonthOrganizer';
import { useOpenedEntry } from './useOpenedEntry';

/** What each day of a month holds, at a glance. */
export function KinlogCalendarPage() {
  useMonthReading();
  useAsStartPage(ScreenName.KINLOG_CALENDAR_PAGE);
  useOpenedEntry();
  const navigation = useNavigation();
  const today = useToday();
  // Today is read for the first render alone; after that the month follows the grid, even past
  // midnight.
  const [shown, setShown] = useState(() => getYearMonth(today));

  const openHelp = () => {
    navigation.navigate(ScreenName.WEB_PAGE, { uri: KINLOG_TUTORIAL_NOTION_URL });
    googleAnalytics.logEvent(ANALYTICS.kinlog_tutorialIcon_press);
  };
  const showTimeline = useOnce(() => {
    // The second route from the end lies directly beneath this page. If it is the timeline, going
    // back reveals it; replacing would put a second timeline on top of the first.
    const below = navigation.getState()?.routes.at(-2)?.name;
    if (below === ScreenName.KINLOG_TIMELINE_PAGE) navigation.goBack();
    else navigation.dispatch(replace(ScreenName.KINLOG_TIMELINE_PAGE));
    track(EventKey.KINLOG_VIEW_ICON_CLICK, { tap_type: 'TimelinePage' });
  });

  // The month counts from 0: May is held as 4 and drawn as 5.
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <CalendarHeader
        year={String(shown.year)}
        month={String(shown.month + 1)}
        isCurrentYear={shown.year === today.getFullYear()}
        onPressHeaderLeft={openHelp}
        onPressHeaderRight={showTimeline}
      />
      <SuspenseOrganizer fallback={<PencilOverlay isFullScreen />}>
        <MonthOrganizer shown={shown} onMonthChange={setShown} />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

/*
 * Shows one month of the older calendar and leads from it to the week page, to today and to a new
 * schedule. Two things are tracked apart: the selected day, which comes from `useSelectedDay`, and
 * the month on screen, which the grid reports through `onMonthChange`. A change of the selected
 * day scrolls the grid, but scrolling the grid selects nothing. The month on screen sets the range
 * that `ScheduleMarks` fills with seals.
 */
import { useNavigation } from '@react-navigation/native';
import { isSameMonth } from 'date-fns/isSameMonth';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { KINLOG_LINKS } from '#/app/config/constants';
import { useToday } from '#/app/hooks/useToday';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { AddDiaryButton } from '#/features/calendar/frame/AddDiaryButton';
import { CalendarHeader } from '#/features/calendar/frame/CalendarHeader';
import { KinlogCoupleDisconnectionPopupView } from '#/features/calendar/frame/KinlogCoupleDisconnectionPopupView';
import { TodayButton } from '#/features/calendar/frame/TodayButton';
import { CalendarGrid } from '#/features/calendar/grid/CalendarGrid';
import type { CalendarHandle } from '#/features/calendar/grid/MonthlyGrid';
import { getYearMonth } from '#/features/calendar/grid/months';
import { useSelectedDay } from '#/features/calendar/grid/useSelectedDay';
import { useMonthReading } from '#/features/calendar/useMonthReading';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { googleAnalytics } from '#/platform/analytics';
import { openLink } from '#/platform/links';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { CALENDAR_MONTH_IMAGE } from '#/ui/pictures/calendar';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { AddScheduleOrganizer } from './editor/AddScheduleOrganizer';
import { ScheduleMarks } from './ScheduleMarks';
import { useCalendarNotificationEffect } from './useCalendarNotificationEffect';

const NEXT_TODAY_MS = 1000;

/** The month of couples that keep the older calendar. */
export function ScheduleMonthPage() {
  useMonthReading();
  const navigation = useNavigation();
  const { status } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const language = useGlobalStore((state) => state.coupleLocale);
  const [selectedDay, select] = useSelectedDay();
  // The selected day gives just the starting month; from then on the grid's reports decide.
  const [shown, setShown] = useState(() => getYearMonth(selectedDay));
  const [isWriting, setIsWriting] = useState(false);
  const grid = useRef<CalendarHandle>(null);
  const firstPress = useFirstPress(NEXT_TODAY_MS);

  // Reads the grid through a ref, which is null until the grid is mounted. As an effect event it
  // stays out of the dependencies, so the effect below follows the selected day and nothing else.
  const followDay = useEffectEvent((day: Date) => grid.current?.scrollToMonth(getYearMonth(day)));
  useEffect(() => followDay(selectedDay), [selectedDay]);

  // `shown.month` counts from 0: year 2024 and month 1 give 1 February, and `lastDayOfMonth` then
  // gives 29 February. Both are at midnight, as `ScheduleMarks` expects. The header adds 1 to show
  // the month as 2.
  const firstDay = new Date(shown.year, shown.month);
  const today = useToday();
  const isCurrentMonth = isSameMonth(firstDay, today);

  // The day is selected before the page changes, so the week page can open on it. Calendar
  // notifications take the same way.
  const openDay = (day: Date) => {
    select(day);
    navigation.navigate(ScreenName.CALENDAR_WEEK_PAGE);
  };
  useCalendarNotificationEffect(openDay);

  // Scrolls by itself as well, because selecting today changes nothing when it is already the
  // selected day, and the effect would not run. This happens when somebody has merely scrolled
  // away. The event is logged outside `firstPress`, so presses that it holds back are logged too.
  const showToday = () => {
    firstPress(() => {
      select(today, { needToAnimate: isCurrentMonth });
      grid.current?.scrollToMonth(getYearMonth(today));
    });
    googleAnalytics.logEvent(ANALYTICS.kinlog_todayIcon_press, { title: 'monthPage' });
  };
  const write = () => {
    setIsWriting(true);
    googleAnalytics.logEvent(ANALYTICS.kinlog_addIcon_press, { title: 'monthPage' });
  };
  // Logged once the link has opened. A link that fails is passed over quietly, with no event and
  // no unhandled rejection.
  const openHelp = () =>
    openLink(KINLOG_LINKS.TUTORIAL[language]).then(
      () => googleAnalytics.logEvent(ANALYTICS.kinlog_tutorialIcon_press),
      () => {},
    );

  // A new schedule brings its month into view without selecting its day, so the selection stays
  // where it was. The today button shows while another month is on screen, and the disconnection
  // popup for any status other than `CONNECTED`.
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <CalendarHeader
        year={String(shown.year)}
        month={String(shown.month + 1)}
        isCurrentYear={shown.year === today.getFullYear()}
        onPressHeaderLeft={openHelp}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.month}>
        <CalendarGrid.Monthly
          calendarRef={grid}
          initialDate={firstDay}
          titleHeaders={CALENDAR_MONTH_IMAGE}
          onMonthChange={setShown}
          onDayPress={openDay}
        />
      </ScrollView>
      <ScheduleMarks firstDay={firstDay} lastDay={lastDayOfMonth(firstDay)} />
      <TodayButton isVisible={!isCurrentMonth} onPress={showToday} />
      <AddDiaryButton size={70} onPress={write} />
      <AddScheduleOrganizer
        visible={isWriting}
        month={firstDay}
        onClose={() => setIsWriting(false)}
        onCreated={(day) => grid.current?.scrollToMonth(getYearMonth(day))}
      />
      <KinlogCoupleDisconnectionPopupView visible={status !== 'CONNECTED'} />
    </BackgroundImageView>
  );
}

// The last row can be scrolled clear of the buttons.
const styles = { month: { paddingBottom: 95 } } as const;

/*
 * Loads the entries of the month in view and draws its grid, with buttons for returning to today
 * and for writing. MonthOrganizer requests the days; once it has a query reference, DayMarks puts
 * the marks into the calendar's shared data and Month draws the grid, without either passing
 * anything to the other. A month change reported by the grid goes up to the parent and returns as
 * shown, which asks for other days.
 */
import { useNavigation } from '@react-navigation/native';
import { isSameMonth } from 'date-fns/isSameMonth';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { type PreloadedQuery, useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { useToday } from '#/app/hooks/useToday';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { AddDiaryButton } from '#/features/calendar/frame/AddDiaryButton';
import { KinlogCoupleDisconnectionPopupView } from '#/features/calendar/frame/KinlogCoupleDisconnectionPopupView';
import { TodayButton } from '#/features/calendar/frame/TodayButton';
import { KinlogCalendarGrid } from '#/features/calendar/grid/CalendarGrid';
import type { CalendarHandle } from '#/features/calendar/grid/MonthlyGrid';
import { getYearMonth, type YearMonth } from '#/features/calendar/grid/months';
import { useSelectedDay } from '#/features/calendar/grid/useSelectedDay';
import { useKinlogDayBottomSheetStore } from '#/features/kinlog/daySheet/useKinlogDayBottomSheetStore';
import { getDaysInput } from '#/features/kinlog/getDaysInput';
import { useEntries } from '#/features/kinlog/useEntries';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { googleAnalytics } from '#/platform/analytics';
import { CALENDAR_MONTH_IMAGE } from '#/ui/pictures/calendar';
import { useDayMarks } from './useDayMarks';

type Props = { shown: YearMonth; onMonthChange: (month: YearMonth) => void };

export function MonthOrganizer(props: Props) {
  // Without a day the date falls on the first. For the year 2030 and month 4, the request runs
  // from 1 to 31 May.
  const firstDay = new Date(props.shown.year, props.shown.month);
  const month = useEntries(getDaysInput(firstDay, lastDayOfMonth(firstDay)));
  // Without a reference nothing is drawn, neither the grid nor the buttons.
  return (
    month && (
      <>
        <DayMarks month={month} />
        <Month {...props} />
      </>
    )
  );
}

/**
 * The hook has a component of its own, so that a change in the entries renders this one and not
 * the grid beside it.
 */
function DayMarks({ month }: { month: PreloadedQuery<KinlogsPaginationQuery> }) {
  useDayMarks(month);
  return null;
}

function Month({ shown, onMonthChange }: Props) {
  const navigation = useNavigation();
  const { status } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const openDay = useKinlogDayBottomSheetStore((state) => state.open);
  const [, select] = useSelectedDay();
  const grid = useRef<CalendarHandle>(null);

  const today = useToday();
  // Compared through a date so that the year counts, too: May of another year isn't the current
  // month.
  const isCurrentMonth = isSameMonth(new Date(shown.year, shown.month), today);
  const showToday = () => {
    // The selection is animated only if today's month is already in view; otherwise the grid is
    // about to move as well.
    select(today, { needToAnimate: isCurrentMonth });
    // The month in view belongs to the parent, so the grid is moved by its handle instead of
    // setting the month here.
    grid.current?.scrollToMonth(getYearMonth(today));
    googleAnalytics.logEvent(ANALYTICS.kinlog_todayIcon_press, { title: 'monthPage' });
  };
  const writeEntry = () => {
    // The screen is named within its stack, so the editor opens at the text step. No entry is
    // passed along, so the form doesn't start from an existing one.
    navigation.navigate(NavigatorName.KINLOG_INPUT_DIARY_STACK, {
      screen: ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE,
      params: { fromPage: 'CalendarPage' },
    });
    googleAnalytics.logEvent(ANALYTICS.kinlog_addIcon_press, { title: 'monthPage' });
  };

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.month}>
        <KinlogCalendarGrid.Monthly
          calendarRef={grid}
          initialDate={new Date(shown.year, shown.month)}
          titleHeaders={CALENDAR_MONTH_IMAGE}
          onMonthChange={onMonthChange}
          onDayPress={(eventDate) => openDay({ eventDate, fromPage: 'CalendarPage' })}
        />
      </ScrollView>
      <TodayButton isVisible={!isCurrentMonth} onPress={showToday} />
      <AddDiaryButton onPress={writeEntry} />
      <KinlogCoupleDisconnectionPopupView visible={status === 'BEFORE_CONNECT'} />
    </>
  );
}

// The last row can be scrolled clear of the buttons.
const styles = { month: { paddingBottom: 95 } } as const;

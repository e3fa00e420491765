/*
 * Lets the user pick the days of an entry in a monthly grid. The chosen days belong to the parent:
 * a press goes through pickDay, the new list is handed up, and when it comes back as a prop an
 * effect writes it into the calendar data that the grid draws from. The only state kept here is
 * the warning that no more days fit, which blocks picking and finishing while it shows.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { ANALYTICS, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty } from '#/app/analytics/track';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import {
  CalendarDataProvider,
  useCalendarData,
} from '#/features/calendar/grid/CalendarDataProvider';
import { CalendarGrid } from '#/features/calendar/grid/CalendarGrid';
import type { Seal } from '#/features/calendar/seals/sealThemes';
import type { LanguageCode } from '#/locales/i18n';
import { googleAnalytics } from '#/platform/analytics';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { CalendarStepViewerTitleBox } from './CalendarStepViewerTitleBox';
import { pickDay } from './pickDay';
import { StepButtons } from './StepButtons';

const { getApplySealActions, getSelectDayActions } = calendarUtils;

const WARNING_MS = 2_000;

type Props = {
  selectedDays: readonly Date[];
  onChangeDays: (days: readonly Date[]) => void;
  /** Lies on each of them. */
  selectedSeal?: Seal | null;
  /** In the month that shows first. */
  initialDate?: Date;
  /** Of the month's name. */
  locale: LanguageCode;
  /** An entry that is there already has one day. */
  isEditMode?: boolean;
  onPrevious: () => void;
  onPressSubmit: () => void;
};

/** The last step of an entry: its days, in a calendar that shows nothing else. */
export function KinlogDayPickViewer(props: Props) {
  // The provider has to lie above DayPicker, which reads the calendar data itself. Each picker
  // gets its own, so its marks don't reach other calendars.
  return (
    <CalendarDataProvider>
      <DayPicker {...props} />
    </CalendarDataProvider>
  );
}

function DayPicker({
  selectedDays,
  onChangeDays,
  selectedSeal,
  initialDate,
  locale,
  isEditMode = false,
  onPrevious,
  onPressSubmit,
}: Props) {
  const { t } = useTranslation();
  const { mono600, red400 } = usePairloTheme().theme.main.colors;
  const { width } = useDimensions();
  const calendar = useCalendarData();
  const [isFull, setIsFull] = useState(false);

  // Runs before the screen is painted, so old marks aren't seen beside new ones. The same select
  // actions are applied on entry and on cleanup, so applying them twice must cancel out. Going
  // from 1 May to 1 and 2 May first clears 1 May, then marks both. The cleanup uses the old list
  // and passes no seal, which takes the seals off those days. A parent that makes a new list at
  // each render would make all of this run each time.
  useLayoutEffect(() => {
    const toggle = selectedDays.flatMap(getSelectDayActions);
    calendar.apply([...getApplySealActions(selectedDays, selectedSeal ?? undefined), ...toggle]);
    return () => calendar.apply([...getApplySealActions(selectedDays), ...toggle]);
  }, [calendar, selectedDays, selectedSeal]);

  // Takes the warning back after two seconds; the cleanup stops the timer if the page goes away
  // first.
  useEffect(() => {
    if (!isFull) return;
    const timer = setTimeout(() => setIsFull(false), WARNING_MS);
    return () => clearTimeout(timer);
  }, [isFull]);

  // No list from pickDay means that the day found no room, and the parent's list stays as it was.
  // When editing, isMoving asks for the entry's day to be moved and not for another one to be
  // added.
  const pick = (date: Date) => {
    if (isFull) return;
    const days = pickDay({ days: selectedDays, date, isMoving: isEditMode });
    if (days) onChangeDays(days);
    else setIsFull(true);
  };
  const goBack = () => {
    onPrevious();
    googleAnalytics.logEvent(ANALYTICS.kinlog_backButton_press, { title: 'dayPickViewer' });
  };
  // The parent is told first and the tracking follows. The user property gets the day on which the
  // entry was finished, not one of the days picked.
  const finish = () => {
    onPressSubmit();
    googleAnalytics.logEvent(ANALYTICS.kinlog_goNextButton_press, { title: 'dayPickViewer' });
    const today = Number(dateTimeUtils.formatDateToPlainDateString(new Date()));
    setUserProperty(UserCustomProperty.LATEST_UPLOAD_KINLOG_DIARY_DATE, today);
  };

  const isEmpty = selectedDays.length === 0;
  const allowed = isEditMode ? 'kinlog.selectUpdateSchedules' : 'kinlog.remainingSchedules';
  // The warning goes before the other two texts; the hint for an empty list goes before the one
  // that depends on edit mode.
  const status = isFull ? 'kinlog.maxSchedules' : isEmpty ? 'kinlog.emptyScheduleDate' : allowed;
  return (
    <>
      <CalendarStepViewerTitleBox title={t('kinlog.pickScheduleDate')} />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.calendar}>
        <CalendarGrid.Monthly
          isSelectMode
          calendarWidth={0.9 * width}
          initialDate={initialDate}
          locale={locale}
          onDayPress={pick}
        />
      </ScrollView>
      <Typography
        variant="description"
        aria-live="polite"
        style={[styles.status, { color: isFull ? red400 : mono600 }]}
      >
        {t(status)}
      </Typography>
      <View style={styles.rest} />
      <StepButtons
        left={{ title: t('common.previous'), onPress: goBack }}
        right={{ title: t('common.finish'), disabled: isEmpty || isFull, onPress: finish }}
      />
    </>
  );
}

/**
 * On a low screen the calendar shrinks and scrolls, while the empty rest takes up spare room and
 * keeps the buttons at the bottom.
 */
const styles = {
  calendar: { flexGrow: 0, flexShrink: 1 },
  status: { marginTop: 20 },
  rest: { flex: 1 },
} as const;

import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { useToday } from '#/app/hooks/useToday';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { dayOfSchedule } from '#/features/calendar/dayOfSchedule';
import { AddDiaryButton } from '#/features/calendar/frame/AddDiaryButton';
import { CalendarHeader } from '#/features/calendar/frame/CalendarHeader';
import { KinlogDeleteSpriteSheet } from '#/features/calendar/frame/KinlogDeleteSpriteSheet';
import { TodayButton } from '#/features/calendar/frame/TodayButton';
import { CalendarGrid } from '#/features/calendar/grid/CalendarGrid';
import { useSelectedDay } from '#/features/calendar/grid/useSelectedDay';
import type { WeekStripHandle } from '#/features/calendar/grid/WeeklyGrid';
import { monthOfWeek, sundayOf } from '#/features/calendar/grid/weeks';
import {
  AddScheduleOrganizer,
  type EditStep,
} from '#/features/schedules/editor/AddScheduleOrganizer';
import { putPinnedFirst } from '#/features/schedules/putPinnedFirst';
import { ScheduleMarks } from '#/features/schedules/ScheduleMarks';
import { useCalendarNotificationEffect } from '#/features/schedules/useCalendarNotificationEffect';
import { type Schedule, useSchedules } from '#/features/schedules/useSchedules';
import { couple_MeAndPartnerFragment } from '#/operations/couple/Couple';
import { googleAnalytics } from '#/platform/analytics';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { DDayText } from '#/ui/text/DDayText';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { CalendarScheduleDetailsPopup } from './CalendarScheduleDetailsPopup';
import { DayStrip } from './DayStrip';
import { PullDownToLeave } from './PullDownToLeave';
import { useScheduleCard } from './useScheduleCard';
import { useScheduleNudge } from './useScheduleNudge';
import { useScheduleOptions } from './useScheduleOptions';

const NEXT_TODAY_MS = 1000;

type Editing = { schedule: Schedule; step: EditStep };

/** One day's schedules below its week, of couples that keep the older calendar. */
export function CalendarWeekPage() {
  const navigation = useNavigation();
  const { mono600 } = usePairloTheme().theme.main.colors;
  const { coupleLocale, coupleStartDate } = useGlobalStore();
  const { partner } = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    useCouple(),
  );
  const [selectedDay, select] = useSelectedDay();
  const [shownWeek, setShownWeek] = useState(() => sundayOf(selectedDay));
  const strip = useRef<WeekStripHandle>(null);
  const firstPress = useFirstPress(NEXT_TODAY_MS);

  useFocusEffect(
    useCallback(() => {
      googleAnalytics.logEvent(ANALYTICS.kinlog_weekPage_imp);
    }, []),
  );

  const selectedWeek = sundayOf(selectedDay);
  const { schedules, failure } = useSchedules(selectedWeek, addDays(selectedWeek, 6));
  const schedulesOn = (day: Date) =>
    schedules &&
    putPinnedFirst(schedules.filter((schedule) => isSameDay(dayOfSchedule(schedule), day)));

  const card = useScheduleCard(schedules);
  const [editing, setEditing] = useState<Editing>();
  const [isEditorOpen, setIsEditorOpen] = useState(false);
  const openEditor = (next?: Editing) => {
    setEditing(next);
    setIsEditorOpen(true);
  };
  const [openOptions, isDeleting] = useScheduleOptions({
    schedules: schedulesOn(selectedDay) ?? [],
    onEdit: (schedule, step) => openEditor({ schedule, step }),
    closeCard: card.close,
  });
  const nudge = useScheduleNudge(
    partner?.subset.__typename === 'ActiveUserSubset' ? (partner.subset.nickname ?? '') : '',
  );

  const swipeTo = (day: Date) => {
    select(day);
    strip.current?.scrollToWeek(day);
  };
  useCalendarNotificationEffect((day) => strip.current?.scrollToWeek(day));
  const today = useToday();
  const isTodayShown = isSameWeek(shownWeek, today);
  const showToday = () => {
    firstPress(() => {
      select(today, { needToAnimate: isTodayShown });
      strip.current?.scrollToWeek(today);
    });
    googleAnalytics.logEvent(ANALYTICS.kinlog_todayIcon_press, { title: 'weekPage' });
  };
  const write = () => {
    openEditor();
    googleAnalytics.logEvent(ANALYTICS.kinlog_addIcon_press, { title: 'weekPage' });
  };

  const titleDay = isSameWeek(shownWeek, selectedDay) ? selectedDay : monthOfWeek(shownWeek);
  const formattedDay = calendarUtils.formatDay(selectedDay, coupleLocale);
  const start = dateTimeUtils.convertToDateFromPlainDateString(coupleStartDate ?? '') ?? today;
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <CalendarHeader
        isWeekMode
        month={format(titleDay, 'LLLL')}
        year={String(titleDay.getFullYear())}
        onPressHeaderLeft={() => navigation.goBack()}
      />
      <PullDownToLeave onLeave={() => navigation.goBack()}>
        <CalendarGrid.Weekly
          calendarRef={strip}
          initialDate={selectedDay}
          onWeekChange={setShownWeek}
          onDayPress={(day, needToAnimate) => select(day, { needToAnimate })}
        />
        <View style={styles.title}>
          <Typography role="heading" variant="title1Bold" textAlign="left">
            {formattedDay}
          </Typography>
          <DDayText
            dDay={Math.max(0, differenceInCalendarDays(selectedDay, start) + 1)}
            styles={{
              labelVariant: 'body2Bold',
              dDayVariant: 'body2Bold',
              label: { color: mono600 },
              dDay: { color: mono600 },
            }}
          />
        </View>
      </PullDownToLeave>
      <ScheduleMarks firstDay={shownWeek} lastDay={addDays(shownWeek, 6)} />
      <View style={styles.days}>
        <DayStrip
          day={selectedDay}
          schedulesOn={schedulesOn}
          hasFailed={Boolean(failure)}
          onTurn={swipeTo}
          onPress={card.open}
          onLongPress={openOptions}
        />
      </View>
      <TodayButton isVisible={!isTodayShown} onPress={showToday} />
      <AddDiaryButton size={70} onPress={write} />
      {card.schedule && (
        <CalendarScheduleDetailsPopup
          isVisible={card.isOpen}
          data={card.schedule}
          formattedDay={formattedDay}
          needsAd={nudge.needsAd}
          onClose={card.close}
          onNudge={nudge.press}
          onOpenOptions={openOptions}
        />
      )}
      <AddScheduleOrganizer
        visible={isEditorOpen}
        editing={editing}
        day={selectedDay}
        onClose={() => setIsEditorOpen(false)}
        onCreated={() => strip.current?.scrollToWeek(selectedDay)}
      />
      {isDeleting && <KinlogDeleteSpriteSheet />}
    </BackgroundImageView>
  );
}

const styles = {
  // Thousands of days go below a long date.
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    height: 60,
    marginHorizontal: 20,
  },
  days: { flex: 1 },
} as const;

import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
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
import { FIRST_DAY, LAST_DAY, monthOfWeek, sundayOf } from '#/features/calendar/grid/weeks';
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
import { SwipePlace, SwipeStrip } from '#/ui/pager/SwipeStrip';
import { DDayText } from '#/ui/text/DDayText';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { CalendarScheduleDetailsPopup } from './CalendarScheduleDetailsPopup';
import { DaySchedules } from './DaySchedules';
import { PullDownToLeave } from './PullDownToLeave';
import { useScheduleNudge } from './useScheduleNudge';
import { useScheduleOptions } from './useScheduleOptions';

const NEXT_TODAY_MS = 1000;

/** Days are counted from the first one that can be turned to. */
const countDay = (day: Date) => differenceInCalendarDays(day, FIRST_DAY);
const LAST_COUNT = countDay(LAST_DAY);

type Editing = { schedule: Schedule; step: EditStep };

/** One day's schedules below its week, of couples that keep the older calendar. */
export function CalendarWeekPage() {
  const { t } = useTranslation();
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
  // Only swipes pass by the neighbouring day.
  const [jumps, setJumps] = useState(0);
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

  const [card, setCard] = useState<{ schedule: Schedule; isOpen: boolean }>();
  const closeCard = () => setCard(card && { ...card, isOpen: false });
  const cardSchedule = schedules?.find(({ id }) => id === card?.schedule.id);

  const [editing, setEditing] = useState<Editing>();
  const [isEditorOpen, setIsEditorOpen] = useState(false);
  const openEditor = (next?: Editing) => {
    setEditing(next);
    setIsEditorOpen(true);
  };
  const [openOptions, isDeleting] = useScheduleOptions({
    schedules: schedulesOn(selectedDay) ?? [],
    onEdit: (schedule, step) => openEditor({ schedule, step }),
    closeCard,
  });
  const nudge = useScheduleNudge(
    partner?.subset.__typename === 'ActiveUserSubset' ? (partner.subset.nickname ?? '') : '',
  );

  const jumpTo = (day: Date, needToAnimate: boolean) => {
    select(day, { needToAnimate });
    setJumps(jumps + 1);
  };
  const swipeTo = (count: number) => {
    const day = addDays(FIRST_DAY, count);
    select(day);
    strip.current?.scrollToWeek(day);
  };
  useCalendarNotificationEffect((day) => strip.current?.scrollToWeek(day));
  const today = useToday();
  const isTodayShown = isSameWeek(shownWeek, today);
  const showToday = () => {
    firstPress(() => {
      jumpTo(today, isTodayShown);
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
  const place = countDay(selectedDay);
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
          onDayPress={jumpTo}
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
        <SwipeStrip key={jumps} place={place} leftmost={0} rightmost={LAST_COUNT} onTurn={swipeTo}>
          {[place - 1, place, place + 1].map((count) => {
            const ofDay = schedulesOn(addDays(FIRST_DAY, count));
            return (
              <SwipePlace key={count} at={count} isInSight={count === place}>
                {ofDay &&
                  (count === place || isSameWeek(addDays(FIRST_DAY, count), selectedDay)) && (
                    <DaySchedules
                      schedules={ofDay}
                      onPress={(schedule) => setCard({ schedule, isOpen: true })}
                      onLongPress={openOptions}
                    />
                  )}
                {!ofDay && failure && count === place && (
                  <Typography variant="body2Bold" style={[styles.trouble, { color: mono600 }]}>
                    {t('trouble.noConnection')}
                  </Typography>
                )}
              </SwipePlace>
            );
          })}
        </SwipeStrip>
      </View>
      <TodayButton isVisible={!isTodayShown} onPress={showToday} />
      <AddDiaryButton size={70} onPress={write} />
      {card && (
        <CalendarScheduleDetailsPopup
          isVisible={card.isOpen && Boolean(cardSchedule)}
          data={cardSchedule ?? card.schedule}
          formattedDay={formattedDay}
          needsAd={nudge.needsAd}
          onClose={closeCard}
          onNudge={() => nudge.press(card.schedule.id)}
          onOpenOptions={() => openOptions(cardSchedule ?? card.schedule)}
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
  trouble: { marginTop: 40, marginHorizontal: 40 },
} as const;

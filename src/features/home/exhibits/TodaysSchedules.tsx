/*
 * Loads today's schedules, reports how many there are and shows them in a popup. Popup and editor
 * take turns: the parent holds the popup's visibility, while the editor's is kept here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { CALENDAR_VALUES } from '#/features/calendar/calendarUtils';
import { AddScheduleOrganizer } from '#/features/schedules/editor/AddScheduleOrganizer';
import { putPinnedFirst } from '#/features/schedules/putPinnedFirst';
import { useSchedules } from '#/features/schedules/useSchedules';
import { CalendarPopupBox } from './CalendarPopupBox';

type Props = {
  today: Date;
  isOpen: boolean;
  onChangeOpen: (isOpen: boolean) => void;
  onCount: (count: number) => void;
};

/** Today's schedules in a popup, which makes way for the editor and comes back after it. */
export function TodaysSchedules({ today, isOpen, onChangeOpen, onCount }: Props) {
  const { schedules } = useSchedules(today, today, CALENDAR_VALUES.MAX_SCHEDULES);
  // Undefined until the schedules are there, which keeps loading from being reported as a count of
  // zero.
  const count = schedules?.length;
  const tell = useEffectEvent(onCount);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day is counted anew.
  useEffect(() => {
    // With today as a dependency, a new day is reported even if it has as many schedules as the
    // last, say 2 and 2. Otherwise it would stay at the zero that useWallCalendar gives a new day.
    if (count !== undefined) tell(count);
  }, [count, today]);

  const [isWriting, setIsWriting] = useState(false);
  const write = () => {
    onChangeOpen(false);
    setIsWriting(true);
  };
  const endWriting = () => {
    setIsWriting(false);
    onChangeOpen(true);
  };
  return (
    <>
      <CalendarPopupBox
        isVisible={isOpen}
        day={today}
        schedules={putPinnedFirst(schedules ?? [])}
        onClose={() => onChangeOpen(false)}
        onPressAddEvent={write}
      />
      <AddScheduleOrganizer visible={isWriting} day={today} onClose={endWriting} />
    </>
  );
}

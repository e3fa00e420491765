/*
 * Joins the wall calendar with the popup of today's schedules. TodaysSchedules reports its count
 * through onCount, which can wake the calendar; a press puts it back to sleep and opens the popup.
 */
import { useState } from 'react';
import { useToday } from '#/app/hooks/useToday';
import { JoinLater } from '#/app/routes/JoinLater';
import { useWallCalendar } from './useWallCalendar';
import { WallCalendar } from './WallCalendar';

/**
 * Until this has loaded no count is reported, so the calendar sleeps.
 */
const loadSchedules = async () => (await import('./TodaysSchedules')).TodaysSchedules;

/** Of couples that keep the older calendar: opens today's schedules. */
export function HomeCalendar() {
  const today = useToday();
  const { isAwake, onCount, look } = useWallCalendar(today);
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    look();
    setIsOpen(true);
  };
  return (
    <>
      <JoinLater load={loadSchedules} props={{ today, isOpen, onCount, onChangeOpen: setIsOpen }} />
      <WallCalendar isAwake={isAwake} onPress={open} />
    </>
  );
}

import { useState } from 'react';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';

/** The calendar on the wall sleeps until today brings something that hasn't been looked at. */
export const useWallCalendar = (today: Date) => {
  const [isPressed, setIsPressed] = useStoredBoolean(STORAGE.IS_CALENDAR_PRESSED);
  const [counted, setCounted] = useState({ day: today, count: 0 });
  // Each day starts from none.
  const count = counted.day === today ? counted.count : 0;
  const isAwake = count > 0 && !isPressed;
  return {
    isAwake,
    isSeen: count > 0 && !isAwake,
    onCount(next: number) {
      if (next > count) setIsPressed(false);
      setCounted({ day: today, count: next });
    },
    look() {
      if (isAwake) setIsPressed(true);
    },
  };
};

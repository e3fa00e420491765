/*
 * Stores the calendar as the tab's initial page whenever the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScreenName } from '#/app/routes/routeNames';
import { useMonthReading } from '#/features/calendar/useMonthReading';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

/** The tab opens here again next time. */
export const useMonthVisits = () => {
  useMonthReading();
  // The callback has to stay the same between renders, or the focus effect would run again after
  // each one.
  useFocusEffect(
    useCallback(
      () =>
        keyValueStorage.set(STORAGE.CALENDAR_STACK_INITIAL_PAGE, ScreenName.KINLOG_CALENDAR_PAGE),
      [],
    ),
  );
};

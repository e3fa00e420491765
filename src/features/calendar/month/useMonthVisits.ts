/*
 * Stores the month page as the calendar tab's initial page whenever the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScreenName } from '#/app/routes/routeNames';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { useMonthReading } from '../useMonthReading';

/** The tab opens here again next time. */
export const useMonthVisits = () => {
  useMonthReading();
  // The empty list keeps the callback the same; a new one on each render would store the page
  // again each time.
  useFocusEffect(
    useCallback(
      () =>
        keyValueStorage.set(STORAGE.CALENDAR_STACK_INITIAL_PAGE, ScreenName.KINLOG_CALENDAR_PAGE),
      [],
    ),
  );
};

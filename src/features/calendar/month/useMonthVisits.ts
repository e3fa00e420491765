import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { ScreenName } from '#/app/routes/routeNames';
import { googleAnalytics } from '#/platform/analytics';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

/** Whoever stays that long has read the month. */
const READ_MS = 3000;

/** The tab opens here again next time. */
export const useMonthVisits = () =>
  useFocusEffect(
    useCallback(() => {
      keyValueStorage.set(STORAGE.CALENDAR_STACK_INITIAL_PAGE, ScreenName.KINLOG_CALENDAR_PAGE);
      googleAnalytics.logEvent(ANALYTICS.kinlog_monthPage_imp);
      const timer = setTimeout(
        () => googleAnalytics.logEvent(ANALYTICS.kinlog_monthPage_read),
        READ_MS,
      );
      return () => clearTimeout(timer);
    }, []),
  );

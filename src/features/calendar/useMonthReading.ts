import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { googleAnalytics } from '#/platform/analytics';

/** Whoever stays that long has read the month. */
const READ_MS = 3000;

/** Reports each visit of a month page. */
export const useMonthReading = () =>
  useFocusEffect(
    useCallback(() => {
      googleAnalytics.logEvent(ANALYTICS.kinlog_monthPage_imp);
      const timer = setTimeout(
        () => googleAnalytics.logEvent(ANALYTICS.kinlog_monthPage_read),
        READ_MS,
      );
      return () => clearTimeout(timer);
    }, []),
  );

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { ScreenName } from '#/app/routes/routeNames';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

const { KINLOG_TIMELINE_PAGE, KINLOG_CALENDAR_PAGE } = ScreenName;
type StartPage = typeof KINLOG_TIMELINE_PAGE | typeof KINLOG_CALENDAR_PAGE;

/** Where the tab opens: on timeline or month, whichever was in view last. */
export const getStartPage = (): StartPage =>
  keyValueStorage.getString(STORAGE.CALENDAR_STACK_INITIAL_PAGE) === KINLOG_CALENDAR_PAGE
    ? KINLOG_CALENDAR_PAGE
    : KINLOG_TIMELINE_PAGE;

/** Lets the tab open on this page again. */
export const useAsStartPage = (page: StartPage) =>
  useFocusEffect(
    useCallback(() => keyValueStorage.set(STORAGE.CALENDAR_STACK_INITIAL_PAGE, page), [page]),
  );

export const trackKinlogVisit = (previousScreen: 'KinlogTap' | 'HomeKinlogIcon') =>
  track(EventKey.KINLOG_TAP_PAGEVIEW, {
    previous_screen: previousScreen,
    tap_type: getStartPage() === KINLOG_CALENDAR_PAGE ? 'CalendarPage' : 'TimelinePage',
  });

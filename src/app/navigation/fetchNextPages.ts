/*
 * Loads the code of pages that can follow the one in sight, half a second after the last call. The
 * page tables say which page opens which through openedFrom, and a few further cases are added by
 * hand. The timer is shared by all callers, so quick navigation fetches only for the page where it
 * ends.
 */
import { navigationRef } from '#/app/routes/navigationRef';
import { ScreenName } from '#/app/routes/routeNames';
import { pages as alarmPages } from '#/features/alarm/pages';
import { KinlogDayBottomSheet, kinlogPages } from '#/features/kinlog/pages';
import { UserActivatePage } from '#/features/onboarding/pages';
import { schedulePages } from '#/features/schedules/pages';
import { CalendarStackNavigator, QnATabNavigator, SettingStackNavigator } from './tabs';
import { trunkPages } from './trunkPages';

const FETCH_AFTER_MS = 500;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * A row whose openedFrom names the current page gives its page; other rows give an empty list,
 * which flatMap drops. The sign-in page leads to onboarding alone, so it ignores the tables.
 */
const pagesOpenedFrom = (name: string) => {
  const next = Object.values({
    ...trunkPages,
    ...alarmPages,
    ...kinlogPages,
    ...schedulePages,
  }).flatMap((row) => (row.openedFrom?.some((opener) => opener === name) ? row.page : []));
  if (name === ScreenName.AUTH_LANDING_PAGE) return [UserActivatePage];
  if (name === ScreenName.HOME_PAGE)
    return [...next, QnATabNavigator, SettingStackNavigator, CalendarStackNavigator];
  if (name === ScreenName.KINLOG_TIMELINE_PAGE || name === ScreenName.KINLOG_CALENDAR_PAGE)
    return [...next, KinlogDayBottomSheet];
  return next;
};

/** Fetches what a press can open next, while the user looks at the page in sight. */
export const fetchNextPages = () => {
  clearTimeout(timer);
  timer = setTimeout(() => {
    // Read when the timer fires, not when it is set, so it is the page then in sight. Before the
    // container is ready the name is empty.
    const name = navigationRef.getCurrentRoute()?.name ?? '';
    for (const page of pagesOpenedFrom(name)) page.prefetch?.();
  }, FETCH_AFTER_MS);
};

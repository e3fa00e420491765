/*
 * Turns the rows of a list into changes to the calendar's days, and loaded entries into the heads
 * of reminders. For the marks, rows are folded into one record per day key, and each record
 * becomes an action whose newData merges it into what the day already holds. Rows are taken in the
 * order given, and that order decides which seal stands for a day.
 */
import { calendarUtils } from '#/features/calendar/calendarUtils';
import type { DayPhoto, ExtraDataAction, MarkedDay } from '#/features/calendar/grid/dayData';
import type { DayHead } from '#/features/calendar/reminders/kinlogNotificationService';
import { isSameSeal } from '#/features/calendar/seals/sealThemes';
import type { KinlogTimelineListItem } from './kinlogTimelineListItem';
import { dayOf, type Kinlog } from './kinlogTimelineListItemUtils';

type KinlogMarkedDay = MarkedDay & { eventCount: number; photos?: readonly DayPhoto[] };

/** Photos and the pinned entry hold their day, whichever comes first; without them the last entry does. */
const getMarkedDays = (events: readonly KinlogTimelineListItem[]) => {
  const markedDays = new Map<string, KinlogMarkedDay>();
  for (const item of events) {
    // An invitation is no entry.
    if ('nickname' in item) continue;
    const { eventDate: startAt, createdAt } = item;
    const key = calendarUtils.getDayKey(startAt);
    // Rows are counted, not photos: the photos of a day come joined in one row and add one.
    const holder = markedDays.get(key);
    const eventCount = (holder?.eventCount ?? 0) + 1;
    // Once a day is held, only its count moves on: a pinned row followed by a plain one leaves the
    // pinned seal with an eventCount of 2.
    if (holder?.isRepresented) markedDays.set(key, { ...holder, eventCount });
    else if (item.type === 'KINLOG_PHOTO')
      markedDays.set(key, {
        isRepresented: true,
        createdAt,
        startAt,
        eventCount,
        photos: item.photos,
      });
    else {
      const { sealType, sealThemeType: themeType } = item.seal;
      markedDays.set(key, {
        seal: { themeType, sealType },
        isRepresented: item.isRepresented,
        createdAt,
        startAt,
        eventCount,
      });
    }
  }
  return markedDays;
};

const mark = ({
  startAt,
  createdAt,
  seal,
  photos,
  eventCount,
}: KinlogMarkedDay): ExtraDataAction => ({
  type: 'day',
  position: startAt,
  // Data is undefined for a day that holds nothing yet. What the marks don't name, such as a
  // selection, has to survive the merge.
  newData: (data) => {
    const marks = {
      hasNewEvent: calendarUtils.isNew(createdAt),
      hasOverTwoEvents: eventCount >= 2,
    };
    if (photos) return { ...data, ...marks, photos };
    const isMarked =
      isSameSeal(data?.sealInfo, seal) &&
      data?.hasNewEvent === marks.hasNewEvent &&
      data.hasOverTwoEvents === marks.hasOverTwoEvents;
    // With equal marks and no photos to remove, the same object goes back, so the day doesn't
    // count as changed.
    if (isMarked && !data.photos) return data;
    // Photos are unset by name, since the spread would carry over those of an entry that is gone.
    return { ...data, ...marks, sealInfo: seal, photos: undefined };
  },
});

const titleOf = ({ subset }: Kinlog) => ('title' in subset ? subset.title : '');
const isPinned = ({ subset }: Kinlog) =>
  subset.__typename === 'KinlogDiaryNode' && Boolean(subset.isRepresented);

/** Each day with the entry that its reminder names: the latest, or a pinned one listed after it. Photos have no words. */
const generateTopScheduleListByDate = (entries: readonly Kinlog[]): DayHead[] => {
  const days = new Map<string, DayHead & { createdAt: Date }>();
  for (const entry of entries) {
    const date = dayOf(entry);
    const scheduleTitle = titleOf(entry);
    // An entry without a valid day or a title neither names the day nor adds to its count.
    if (!date || !scheduleTitle) continue;
    const head = days.get(entry.plainDateString);
    const createdAt = new Date(entry.createdAt);
    const schedulesCount = (head?.schedulesCount ?? 0) + 1;
    // Of two unpinned entries made at 08:00 and 09:00, the later gives the title in either order,
    // and the count reaches 2.
    days.set(
      entry.plainDateString,
      !head || isPinned(entry) || createdAt > head.createdAt
        ? { date, scheduleTitle, createdAt, schedulesCount }
        : { ...head, schedulesCount },
    );
  }
  return [...days.values()];
};

/** What entries bring about in the calendar. */
export const kinlogCalendarUtils = {
  generateTopScheduleListByDate,
  getSelectSingleDayActions: calendarUtils.getSelectSingleDayActions,
  getUpdateTodayActions: calendarUtils.getUpdateTodayActions,

  getRestoreSealsActions({ events }: { events: readonly KinlogTimelineListItem[] }) {
    const markedDays = getMarkedDays(events);
    // The map goes along so that the caller can tell which days have no entry and need clearing.
    return { actions: [...markedDays.values()].map(mark), markedDays };
  },

  /** A day that has lost its last entry. */
  getClearDayActions: (position: Date): ExtraDataAction[] => [
    {
      type: 'day',
      position,
      newData: (data) =>
        data?.sealInfo || data?.photos
          ? {
              ...data,
              sealInfo: undefined,
              hasNewEvent: undefined,
              hasOverTwoEvents: undefined,
              photos: undefined,
            }
          : data,
    },
  ],

  filterFutureCalendars: <Entry extends { plainDateString: string }>(entries: readonly Entry[]) =>
    entries.filter((entry) => {
      // An entry whose day can't be read is left out.
      const day = dayOf(entry);
      return day && calendarUtils.isReminderAhead(day);
    }),
};

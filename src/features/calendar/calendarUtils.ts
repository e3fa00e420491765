import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import type { LanguageCode } from '#/locales/i18n';
import { dayOfSchedule } from './dayOfSchedule';
import { getDayKey } from './getDayKey';
import {
  type DayExtraData,
  type ExtraDataAction,
  getWeekKey,
  getWeekPosition,
  type MarkedDay,
  type MarkedDays,
} from './grid/dayData';
import { isReminderAhead } from './reminders/reminderValues';
import { isSameSeal, type Seal } from './seals/sealThemes';

export const CALENDAR_VALUES = {
  /** Years that the calendars can be turned back and ahead. */
  MAX_TIME: 10,
  /** Of one day, on the wall at home. */
  MAX_SCHEDULES: 20,
  MAX_SCHEDULES_PER_MONTH: 620,
};

/** An entry stays new for so many whole hours. */
const NEW_HOURS = 12;

type Range = { startDate: Date; endDate: Date };

type Schedule = {
  startAt: string;
  localizedCalendarDate?: string | null;
  createdAt: string;
  isRepresented: boolean;
  seal?: Seal | null;
};

const getRelativeSize = ({
  size,
  deviceWidth,
  initWidth = 375,
}: {
  size: number;
  deviceWidth: number;
  initWidth?: number;
}) => (deviceWidth * size) / initWidth;

const getDayScrollLimitationInfo = ({ startDate, endDate }: Range) => ({
  startYear: startDate.getFullYear(),
  startMonth: startDate.getMonth(),
  endYear: endDate.getFullYear(),
  endMonth: endDate.getMonth(),
});

const countMonths = (date: Date) => date.getFullYear() * 12 + date.getMonth();

/** By month: every day of the first and of the last one is inside. */
const checkDayOutOfRange = ({ curDate, startDate, endDate }: Range & { curDate: Date }) =>
  countMonths(curDate) < countMonths(startDate) || countMonths(curDate) > countMonths(endDate);

const checkDateInRange = ({ curDate, startDate, endDate }: Range & { curDate: Date }) =>
  (isSameDay(curDate, startDate) || curDate > startDate) && curDate < endDate;

const formatDay = (date: Date, language: LanguageCode) =>
  format(date, language === 'ja' ? 'LLLdo cccc' : 'LLL do cccc', {
    locale: DATE_LOCALE_CODES[language],
  });

/** The moments at which UTC reads midnight on the month's first and last day. */
const getMonthEnds = (year: number, month: number): [Date, Date] => {
  const first = new Date(year, month, 1);
  const last = new Date(year, month + 1, 0);
  const offset = -first.getTimezoneOffset() * 60_000;
  return [new Date(first.getTime() + offset), new Date(last.getTime() + offset)];
};

const filterFutureCalendars = <Item extends Schedule>(schedules: readonly (Item | null)[]) =>
  schedules.filter(
    (schedule) => schedule !== null && isReminderAhead(dayOfSchedule(schedule)),
  ) as Item[];

const getSelectSingleDayActions = ({
  newDate,
  selectedDay,
  needToAnimate = false,
}: {
  newDate: Date;
  selectedDay?: Date;
  needToAnimate?: boolean;
}): { date: Date; actions: ExtraDataAction[] } => {
  const week = getWeekPosition(newDate);
  const month = newDate.getMonth();
  const select: ExtraDataAction = {
    type: 'day',
    position: newDate,
    newData: (data) => ({ ...data, isSelected: true, needToAnimate }),
  };
  const colour: ExtraDataAction = {
    type: 'week',
    position: week,
    newData: (data) =>
      data?.selectedMonth === undefined ? { ...data, selectedMonth: month } : data,
  };
  if (!selectedDay) return { date: newDate, actions: [select, colour] };

  const lastWeek = getWeekPosition(selectedDay);
  const isSameWeek = getWeekKey(lastWeek) === getWeekKey(week);
  return {
    date: newDate,
    actions: [
      {
        type: 'day',
        position: selectedDay,
        newData: (data) => ({ ...data, isSelected: false }),
      },
      select,
      {
        type: 'week',
        position: lastWeek,
        newData: (data) =>
          data?.selectedMonth === undefined || (isSameWeek && data.selectedMonth === month)
            ? data
            : { ...data, selectedMonth: undefined },
      },
      colour,
    ],
  };
};

const getUpdateTodayActions = (previous?: Date): ExtraDataAction[] => [
  ...(previous
    ? [
        {
          type: 'day',
          position: previous,
          newData: (data?: DayExtraData) => (data?.isToday ? { ...data, isToday: false } : data),
        } as const,
      ]
    : []),
  { type: 'day', position: new Date(), newData: (data) => ({ ...data, isToday: true }) },
];

const getSelectDayActions = (position: Date): ExtraDataAction[] => [
  { type: 'day', position, newData: (data) => ({ ...data, isSelected: !data?.isSelected }) },
];

const getApplySealActions = (positions: readonly Date[], sealInfo?: Seal): ExtraDataAction[] =>
  positions.map((position) => ({
    type: 'day',
    position,
    newData: (data) => ({ ...data, sealInfo }),
  }));

const clearMarks = (data?: DayExtraData) => {
  if (!data) return data;
  const { sealInfo, hasNewEvent, hasOverTwoEvents, ...others } = data;
  return others;
};

const isNew = (createdAt: Date) => differenceInHours(new Date(), createdAt) <= NEW_HOURS;

/** Marks each day by its pinned schedule, else by the latest, and clears those that have lost theirs. */
const getRestoreSealsActions = ({
  markedDays: previous,
  events,
}: {
  markedDays: MarkedDays;
  events: readonly (Schedule | null)[];
}): { actions: ExtraDataAction[]; markedDays: MarkedDays } => {
  const markedDays: MarkedDays = new Map();
  const counts = new Map<string, number>();
  for (const schedule of events) {
    if (!schedule) continue;
    const startAt = dayOfSchedule(schedule);
    const createdAt = new Date(schedule.createdAt);
    const key = getDayKey(startAt);
    counts.set(key, (counts.get(key) ?? 0) + 1);
    const marker = markedDays.get(key);
    if (marker?.isRepresented) continue;
    if (schedule.isRepresented || !marker || marker.createdAt < createdAt)
      markedDays.set(key, {
        seal: schedule.seal ?? undefined,
        createdAt,
        startAt,
        isRepresented: schedule.isRepresented,
      });
  }

  const mark = ([key, { startAt, seal, createdAt }]: [string, MarkedDay]): ExtraDataAction => ({
    type: 'day',
    position: startAt,
    newData: (data) => {
      const hasNewEvent = isNew(createdAt);
      const hasOverTwoEvents = (counts.get(key) ?? 0) >= 2;
      return isSameSeal(data?.sealInfo, seal) &&
        data?.hasNewEvent === hasNewEvent &&
        data.hasOverTwoEvents === hasOverTwoEvents
        ? data
        : { ...data, sealInfo: seal, hasNewEvent, hasOverTwoEvents };
    },
  });
  const unmark = ([key, { startAt }]: [string, MarkedDay]): ExtraDataAction => ({
    type: 'day',
    position: startAt,
    newData: (data) => (markedDays.has(key) ? data : clearMarks(data)),
  });
  return { actions: [...[...markedDays].map(mark), ...[...previous].map(unmark)], markedDays };
};

export const calendarUtils = {
  getRelativeSize,
  getDayScrollLimitationInfo,
  checkDayOutOfRange,
  checkDateInRange,
  formatDay,
  getDayKey,
  getMonthEnds,
  isReminderAhead,
  isNew,
  filterFutureCalendars,
  getSelectSingleDayActions,
  getUpdateTodayActions,
  getSelectDayActions,
  getApplySealActions,
  getRestoreSealsActions,
};

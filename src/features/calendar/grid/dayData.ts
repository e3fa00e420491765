import type { Seal } from '#/features/calendar/seals/sealThemes';

export type DayPhoto = { url: string; isMine: boolean; kinlogNodeId: string };

/** What a day shows beside its number. */
export type DayExtraData = {
  isSelected?: boolean;
  isToday?: boolean;
  /** Lets the ring bounce once. The ring takes it back. */
  needToAnimate?: boolean;
  sealInfo?: Seal;
  photos?: readonly DayPhoto[];
  hasNewEvent?: boolean;
  hasOverTwoEvents?: boolean;
};

export type WeekExtraData = {
  /** From 0 on: the month whose days the week strip shows in full colour. */
  selectedMonth?: number;
};

/** A week by its Sunday: year, month from 0 on, and which Sunday of that month it is. */
export type WeekPosition = { year: number; month: number; week: number };

/** One change of what a day or a week shows. Whoever changes nothing returns what was given. */
export type ExtraDataAction =
  | { type: 'day'; position: Date; newData: (data?: DayExtraData) => DayExtraData | undefined }
  | {
      type: 'week';
      position: WeekPosition;
      newData: (data?: WeekExtraData) => WeekExtraData | undefined;
    };

/** What a day is marked by: its pinned entry, if it has one. */
export type MarkedDay = {
  seal?: Seal;
  createdAt: Date;
  startAt: Date;
  isRepresented?: boolean;
};
export type MarkedDays = Map<string, MarkedDay>;

export const getWeekPosition = (date: Date): WeekPosition => {
  const sunday = new Date(date.getFullYear(), date.getMonth(), date.getDate() - date.getDay());
  return {
    year: sunday.getFullYear(),
    month: sunday.getMonth(),
    week: Math.ceil(sunday.getDate() / 7) - 1,
  };
};

export const getWeekKey = ({ year, month, week }: WeekPosition) => `${year}-${month}-${week}`;

/*
 * Works out a couple's anniversaries from its dates whenever they are asked for. Four kinds are
 * gathered in one list, cut off ten years from today, and then given the fields they share. The
 * ids are made of the couple's id and a fixed name, so they stay the same when the start date
 * moves.
 */
import { anniversaryTexts } from '../content/kinlog.ts';
import { fill } from '../content/messages.ts';
import { dayAt, dayIn, daysAfter, yearsAfter } from '../frame/days.ts';
import type { Context } from '../frame/world.ts';
import type { Couple } from './caller.ts';

const YEARS_AHEAD = 10;

/** Nobody has just added these, so they are never new. */
const LONG_AGO = new Date(0).toISOString();

/**
 * countTo(3) is [1, 2, 3], and 0 or less gives an empty list.
 */
const countTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

/** Nothing of them is stored: they move with the start date, and there are always some to come. */
export const anniversariesOf = ({ now, timeZone }: Context, couple: Couple) => {
  const { startDate, locale } = couple;
  const begunAt = couple.connectedAt ?? couple.createdAt;
  const last = yearsAfter(dayAt(now), YEARS_AHEAD);
  // Counts calendar years, which may be one too many: from 2020-05-01 to a last day of 2034-03-10
  // it is 14, and the filter drops the 14th. Four hundreds a year are 400 days, more than any year
  // has, so the hundreds reach the last day too.
  const years = Number(last.slice(0, 4)) - Number(startDate.slice(0, 4));
  const words = anniversaryTexts[locale];
  const titled = (text: string, count: number) => fill(text, { count: `${count}` });

  return [
    {
      name: 'start',
      anniversaryType: 'OUR_START',
      day: startDate,
      title: words.firstDay,
      createdAt: begunAt,
    },
    {
      name: 'nubbit',
      anniversaryType: 'NUBBIT_MEETING',
      day: dayIn(timeZone, new Date(begunAt)),
      title: words.petsDay,
      createdAt: begunAt,
    },
    ...countTo(years).map((count) => ({
      name: `years${count}`,
      anniversaryType: 'YEARS',
      day: yearsAfter(startDate, count),
      title: titled(count === 1 ? words.oneYear : words.years, count),
      createdAt: LONG_AGO,
    })),
    ...countTo(years * 4).map((hundreds) => ({
      name: `days${hundreds}00`,
      anniversaryType: 'HUNDREDS',
      // The first day counts as day 1.
      day: daysAfter(startDate, hundreds * 100 - 1),
      title: titled(words.hundreds, hundreds * 100),
      createdAt: LONG_AGO,
    })),
  ]
    .filter(({ day }) => day <= last)
    .map(({ name, ...anniversary }) => ({
      ...anniversary,
      id: `${couple.id}-${name}`,
      kind: 'ANNIVERSARY' as const,
      coupleId: couple.id,
      updatedAt: anniversary.createdAt,
    }));
};

export type Anniversary = ReturnType<typeof anniversariesOf>[number];

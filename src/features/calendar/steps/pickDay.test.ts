/*
 * Each row gives the days chosen so far, the pressed day of the month, whether an entry moves, and
 * the choice that pickDay should return.
 */
import { KINLOG_DAYS_AT_ONCE } from '#/rules';
import { pickDay } from './pickDay';

/**
 * Months count from zero, so 4 is May, and may(15, 3) gives 15 and 3 May in that order.
 */
const may = (...days: number[]) => days.map((day) => new Date(2026, 4, day));
const all = Array.from({ length: KINLOG_DAYS_AT_ONCE }, (_, index) => index + 1);

test.each([
  ['another day follows the first', may(15), 3, false, may(15, 3)],
  ['a picked day is let go, whatever its hour', [new Date(2026, 4, 15, 21, 34)], 15, false, []],
  ['there is no room for more', may(...all), 20, false, undefined],
  ['a full choice can still shrink', may(...all), 1, false, may(...all.slice(1))],
  ['an entry moves', may(5), 9, true, may(9)],
  ['an entry keeps its day', may(5), 5, true, may(5)],
])('%s', (_, days, pressed, isMoving, picked) =>
  expect(pickDay({ days, date: new Date(2026, 4, pressed), isMoving })).toEqual(picked),
);

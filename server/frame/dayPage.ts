import { cursorAt, type Paging, pageSize, placeAt, USUAL } from './paging.ts';

/**
 * One page of records that belong to days and are sorted by them, latest first: `days` has one text for each. It begins
 * at the cursor, or else around `today`. No day is ever cut in two, so a page may be longer than asked.
 */
export const dayPage = (days: string[], today: string, paging: Paging) => {
  const { first, after, last, before } = paging;
  const place = after || before || cursorAt(Number(today));
  const day = placeAt(place);
  const later = days.filter((one) => Number(one) > day).length;
  const upToDay = days.filter((one) => Number(one) >= day).length;

  let start = after ? upToDay : later;
  let end = start;
  if (after || !before) end = Math.min(start + pageSize(first, USUAL), days.length);
  if (!after) start = Math.max(start - (before ? pageSize(last, USUAL) : (last ?? 0)), 0);
  while (start < end && days[start - 1] === days[start]) start -= 1;
  while (start < end && days[end] === days[end - 1]) end += 1;

  const shown = days.slice(start, end);
  const cursorOf = (one?: string) => (one ? cursorAt(Number(one)) : place);
  return {
    newest: shown.at(0),
    oldest: shown.at(-1),
    pageInfo: {
      startCursor: cursorOf(shown.at(0)),
      endCursor: cursorOf(shown.at(-1)),
      hasPreviousPage: start > 0,
      hasNextPage: end < days.length,
    },
  };
};

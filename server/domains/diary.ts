/*
 * Keeps a couple's diary, whose pages are drawn at random for pebbles. A draw picks a place in the
 * open chapters, takes the price, and then either adds the page or raises the level of the one
 * already there. Pages below the highest level can come up again, and a complete chapter opens the
 * next one. At most one page hangs at home, which the partial unique index in the tables enforces.
 * Draws and changes on the wall are passed on to the partner.
 */
import { randomInt } from 'node:crypto';
import {
  DIARY_MAX_LEVEL,
  DIARY_MAX_PER_SECTION,
  DIARY_SUPPORT_SECTION,
  DRAW_DIARY_PRICE,
} from '../../src/rules.ts';
import { refusals } from '../content/refusals.ts';
import type { Tables } from '../frame/database.ts';
import type { Move } from '../frame/domain.ts';
import { recordId } from '../frame/ids.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';
import { recordHistory } from './histories.ts';
import { spendPebbles } from './purse.ts';
import { pushToPartner, refreshPartner } from './pushes.ts';

/**
 * The UNIQUE constraint is what turns a repeated draw into a better level instead of a second row.
 * The partial index covers active pages alone, so a couple may have many pages that are not hung.
 */
export const tables: Tables = {
  'diary-1': `
    CREATE TABLE diaryPages (
      id INTEGER PRIMARY KEY,
      coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
      createdAt TEXT NOT NULL,
      updatedAt TEXT NOT NULL,
      chapterNumber INTEGER NOT NULL,
      orderNumber INTEGER NOT NULL,
      level INTEGER NOT NULL DEFAULT 1,
      isNew INTEGER NOT NULL DEFAULT 1,
      isActive INTEGER NOT NULL DEFAULT 0,
      UNIQUE (coupleId, chapterNumber, orderNumber)
    ) STRICT;
    CREATE UNIQUE INDEX oneDiaryPageAtHome ON diaryPages (coupleId) WHERE isActive`,
};

type Place = { chapterNumber: number; orderNumber: number };
type Page = Place & { id: number; level: number };

/**
 * One row stands for one place whatever its level, so the length of this list is the number of
 * places found, which openChapters relies on.
 */
const pagesOf = ({ database }: Context, { id }: Couple) =>
  database.all<Page>`
    SELECT * FROM diaryPages WHERE coupleId = ${id} ORDER BY chapterNumber, orderNumber`;

/** The first chapter, and each one whose forerunner is complete. */
const openChapters = (pages: Page[]) =>
  Math.min(Math.floor(pages.length / DIARY_MAX_PER_SECTION) + 1, DIARY_SUPPORT_SECTION);

/** Any place of the open chapters whose page can still be found or improved. */
const drawPlace = (pages: Page[]): Place | undefined => {
  // A page at the highest level leaves the draw, so the level + 1 in drawDiary cannot go beyond
  // it.
  const isUnique = (place: Place) =>
    pages.some(
      ({ chapterNumber, orderNumber, level }) =>
        chapterNumber === place.chapterNumber &&
        orderNumber === place.orderNumber &&
        level === DIARY_MAX_LEVEL,
    );
  // Lists the places by a running index. If a section had 12 pages, index 13 would be chapter 2,
  // page 2.
  const places = Array.from(
    { length: openChapters(pages) * DIARY_MAX_PER_SECTION },
    (_, index) => ({
      chapterNumber: Math.floor(index / DIARY_MAX_PER_SECTION) + 1,
      orderNumber: (index % DIARY_MAX_PER_SECTION) + 1,
    }),
  ).filter((place) => !isUnique(place));
  // randomInt throws for a range of 0, so an empty list takes index 0 instead and yields
  // undefined, which drawDiary answers with a refusal.
  return places[places.length && randomInt(places.length)];
};

/** Hangs a page on the wall at home, where one has room, or takes it down. */
const hang = (context: Context, id: string, isActive: boolean) => {
  const { database } = context;
  const couple = coupleOf(context);
  const pageId = Number(recordId('CoupleDiaryNode', id));
  // The id comes from the client, and the updates below go by page id alone, so this check keeps a
  // caller away from other couples' pages.
  if (!pagesOf(context, couple).some((page) => page.id === pageId)) {
    throw new Refusal('There is no such page in your diary.');
  }
  // The page that hangs now has to come down first: two active pages would break the unique index.
  if (isActive) {
    database.change`UPDATE diaryPages SET isActive = 0 WHERE coupleId = ${couple.id} AND isActive`;
  }
  database.change`UPDATE diaryPages SET isActive = ${isActive} WHERE id = ${pageId}`;
  refreshPartner(context, couple);
  return database.one<Page>`SELECT * FROM diaryPages WHERE id = ${pageId}`;
};

/** All pages are new there. One that both have found counts as drawn again. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  // isActive is not copied, so what hangs in the new couple stays. A page at level 1 here and
  // level 2 there becomes level 3, capped at DIARY_MAX_LEVEL.
  database.insert`
    INSERT INTO diaryPages (coupleId, createdAt, updatedAt, chapterNumber, orderNumber, level)
    SELECT ${to}, createdAt, updatedAt, chapterNumber, orderNumber, level FROM diaryPages
    WHERE coupleId = ${from}
    ON CONFLICT DO UPDATE SET
      level = MIN(level + excluded.level, ${DIARY_MAX_LEVEL}), isNew = 1, updatedAt = excluded.updatedAt`;
};

export const resolvers = {
  Query: {
    coupleDiaries: (_, _args, context) => connection(pagesOf(context, coupleOf(context))),
  },

  Mutation: {
    drawDiary(_, _args, context) {
      const { database, now } = context;
      const couple = coupleOf(context);
      const before = pagesOf(context, couple);
      const place = drawPlace(before);
      // Refused before any pebbles are spent, so a full diary costs nothing.
      if (!place) throw new Refusal(refusals.fullDiary[couple.locale]);
      const charged = spendPebbles(context, couple, DRAW_DIARY_PRICE);
      // A place found for the first time starts at the column's default, level 1. In the conflict
      // branch, level means the stored row's, so a page at 2 becomes 3, and its createdAt stays.
      const diary = database.one<Page>`
        INSERT INTO diaryPages (coupleId, createdAt, updatedAt, chapterNumber, orderNumber)
        VALUES (${couple.id}, ${now}, ${now}, ${place.chapterNumber}, ${place.orderNumber})
        ON CONFLICT DO UPDATE SET level = level + 1, isNew = 1, updatedAt = excluded.updatedAt
        RETURNING *`;
      recordHistory(context, couple, 'DrawDiaryHistorySubset');
      pushToPartner(context, couple, 'DRAW_DIARY', { currentPebble: `${charged.pebble}` });
      // Compared with the pages from before the draw. If a section had 12 pages, the twelfth would
      // raise the count from 1 to 2 and the answer would be 2; a page drawn again adds no row and
      // gives null.
      const open = openChapters(pagesOf(context, couple));
      return {
        openedNewChapterNumber: open > openChapters(before) ? open : null,
        couple: charged,
        diary,
      };
    },

    setActiveDiary: (_, { id }: { id: string }, context) => hang(context, id, true),
    unsetActiveDiary: (_, { id }: { id: string }, context) => hang(context, id, false),

    checkCoupleDiary(_, _args, context) {
      // Clears the mark for the whole couple, since isNew belongs to the page and not to a member.
      context.database.change`
        UPDATE diaryPages SET isNew = 0 WHERE coupleId = ${coupleOf(context).id}`;
      return true;
    },
  },

  CoupleNode: {
    activeDiary: ({ id }: Couple, _, { database }) =>
      database.one<Page>`SELECT * FROM diaryPages WHERE coupleId = ${id} AND isActive`,
  },
} satisfies Resolvers;

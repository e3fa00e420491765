/*
 * Keeps the furniture of each couple's room, one row for each pair of theme and place. A new
 * couple is given the first furniture, already standing in the room, and bought pieces follow a
 * user into another couple. Owning and showing are separate: a couple may own several themes for a
 * place, but the partial unique index lets just one be active there.
 */
import { firstFurniture, type Place, type ThemeName } from '../content/themes.ts';
import type { Tables } from '../frame/database.ts';
import type { Move } from '../frame/domain.ts';
import { once } from '../frame/once.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf } from './caller.ts';

/** What a couple owns for its room. `boughtAt` is null for what stood there from the start. */
export const tables: Tables = {
  'objets-1': `
  CREATE TABLE coupleObjets (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
    theme TEXT NOT NULL,
    place TEXT NOT NULL,
    buyerId INTEGER REFERENCES users,
    boughtAt TEXT,
    isNew INTEGER NOT NULL DEFAULT 0,
    isActive INTEGER NOT NULL DEFAULT 0,
    UNIQUE (coupleId, theme, place)
  ) STRICT;
  CREATE UNIQUE INDEX oneObjetInEachPlace ON coupleObjets (coupleId, place) WHERE isActive;

  INSERT INTO coupleObjets (coupleId, theme, place, isActive)
  SELECT couples.id, 'home', places.column1, 1 FROM couples, (
    VALUES ('wallPaper'), ('leftWall'), ('rightWall'), ('carpet'),
      ('leftBackSmall'), ('rightBackSmall')
  ) AS places;

  CREATE TABLE objetChecks (
    coupleId INTEGER NOT NULL,
    userId INTEGER NOT NULL,
    lastObjetId INTEGER NOT NULL,
    PRIMARY KEY (coupleId, userId),
    FOREIGN KEY (coupleId, userId) REFERENCES members ON DELETE CASCADE
  ) STRICT`,
};

/**
 * buyerId and boughtAt are null for the first furniture. isNew and isActive are 0 or 1, as SQLite
 * has no booleans.
 */
export type Owned = {
  id: number;
  theme: ThemeName;
  place: Place;
  buyerId: number | null;
  boughtAt: string | null;
  isNew: number;
  isActive: number;
};

const readFurniture = (context: Context) =>
  context.database.all<Owned>`SELECT * FROM coupleObjets WHERE coupleId = ${coupleOf(context).id}`;

/**
 * Theme and place are unique within a couple, so there is at most one match, and undefined means
 * that the couple does not own the piece.
 */
export const findOwned = (context: Context, { theme, place }: { theme: ThemeName; place: Place }) =>
  once(context, readFurniture).find((owned) => owned.theme === theme && owned.place === place);

export const furnish = ({ database }: Context, coupleId: number) => {
  // Meant for a couple without furniture: a second run would break the unique key.
  for (const place of firstFurniture) {
    database.insert`
      INSERT INTO coupleObjets (coupleId, theme, place, isActive)
      VALUES (${coupleId}, 'home', ${place}, 1)`;
  }
};

/** What was bought is new there. The first furniture stays: everybody has it. */
export const bringAlong = ({ database }: Context, { from, to }: Move) => {
  // A piece that the new couple owns already is ignored and keeps its state. The others arrive
  // inactive, by the column's default, so they push nothing out of its place. Sorting by id gives
  // the new rows ids in the same order as the old ones.
  database.insert`
    INSERT OR IGNORE INTO coupleObjets (coupleId, theme, place, buyerId, boughtAt, isNew)
    SELECT ${to}, theme, place, buyerId, boughtAt, 1 FROM coupleObjets
    WHERE coupleId = ${from} AND boughtAt IS NOT NULL ORDER BY id`;
};

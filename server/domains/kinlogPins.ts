import type { Tables } from '../frame/database.ts';
import { once } from '../frame/once.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf } from './caller.ts';

export const tables: Tables = {
  'kinlogPins-1': `
    CREATE TABLE kinlogPins (
      coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
      day TEXT NOT NULL,
      kinlogId TEXT NOT NULL,
      PRIMARY KEY (coupleId, day)
    ) STRICT`,
  // Without the day: an anniversary's moves with the start date and the phone's time zone.
  'kinlogPins-2': `
    CREATE TABLE pinnedKinlogs (
      coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
      kinlogId TEXT NOT NULL,
      PRIMARY KEY (coupleId, kinlogId)
    ) STRICT;
    INSERT OR IGNORE INTO pinnedKinlogs SELECT coupleId, kinlogId FROM kinlogPins;
    DROP TABLE kinlogPins`,
};

const readPins = (context: Context) => {
  const pins = context.database.all<{ kinlogId: string }>`
    SELECT kinlogId FROM pinnedKinlogs WHERE coupleId = ${coupleOf(context).id}`;
  return new Set(pins.map(({ kinlogId }) => kinlogId));
};

type Pinnable = { id: number | string; coupleId: number };

export const isPinned = (context: Context, { id }: Pinnable) =>
  once(context, readPins).has(`${id}`);

export const addPin = ({ database, known }: Context, { id, coupleId }: Pinnable) => {
  database.change`
    INSERT INTO pinnedKinlogs (coupleId, kinlogId) VALUES (${coupleId}, ${`${id}`})`;
  known.delete(readPins);
};

export const removePin = ({ database, known }: Context, { id, coupleId }: Pinnable) => {
  database.change`
    DELETE FROM pinnedKinlogs WHERE coupleId = ${coupleId} AND kinlogId = ${`${id}`}`;
  known.delete(readPins);
};

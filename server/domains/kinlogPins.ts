import type { Tables } from '../frame/database.ts';
import { once } from '../frame/once.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf } from './caller.ts';

/** Every day has room for one pin, so pinning an entry unpins the day's other one. */
export const tables: Tables = {
  'kinlogPins-1': `
    CREATE TABLE kinlogPins (
      coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
      day TEXT NOT NULL,
      kinlogId TEXT NOT NULL,
      PRIMARY KEY (coupleId, day)
    ) STRICT`,
};

const readPins = (context: Context) => {
  const pins = context.database.all<{ day: string; kinlogId: string }>`
    SELECT day, kinlogId FROM kinlogPins WHERE coupleId = ${coupleOf(context).id}`;
  return new Map(pins.map(({ day, kinlogId }) => [day, kinlogId]));
};

type Pinnable = { id: number | string; coupleId: number; day: string };

export const isRepresented = ({ id, day }: Pinnable, _: unknown, context: Context) =>
  once(context, readPins).get(day) === `${id}`;

/** Takes the place of the day's former pin. */
export const addPin = ({ database, known }: Context, { id, coupleId, day }: Pinnable) => {
  database.change`
    INSERT OR REPLACE INTO kinlogPins (coupleId, day, kinlogId)
    VALUES (${coupleId}, ${day}, ${`${id}`})`;
  known.delete(readPins);
};

export const removePin = ({ database, known }: Context, { id, coupleId }: Pinnable) => {
  database.change`
    DELETE FROM kinlogPins WHERE coupleId = ${coupleId} AND kinlogId = ${`${id}`}`;
  known.delete(readPins);
};

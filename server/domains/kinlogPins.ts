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

export const removePin = ({ database }: Context, { id, coupleId }: Pinnable) =>
  database.change`
    DELETE FROM kinlogPins WHERE coupleId = ${coupleId} AND kinlogId = ${`${id}`}`;

/** An entry's pin comes along to its new day, unless that day has one already. */
export const movePin = (context: Context, entry: Pinnable, day: string) => {
  if (day === entry.day) return;
  const wasPinned = isRepresented(entry, null, context);
  removePin(context, entry);
  if (!wasPinned) return;
  context.database.change`
    INSERT INTO kinlogPins (coupleId, day, kinlogId)
    VALUES (${entry.coupleId}, ${day}, ${`${entry.id}`}) ON CONFLICT DO NOTHING`;
};

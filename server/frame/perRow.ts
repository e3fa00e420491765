import { once } from './once.ts';
import type { Context } from './world.ts';

type Row = { id: number };

const lists = new WeakMap<object, Row[]>();

/** Remembers which rows are answered together, so that what belongs to them is read together. */
export const readTogether = (rows: Row[]) => {
  for (const row of rows) lists.set(row, rows);
};

/**
 * What belongs to a row is read for its whole list in one query, as soon as a field asks for it:
 * perRow<Answer>(({ database }, ids) => database.all`
 *   SELECT questionId AS rowId, * FROM answers WHERE questionId IN (SELECT value FROM json_each(${ids}))`)
 */
export const perRow = <Part>(
  read: (context: Context, ids: string) => (Part & { rowId: number })[],
) => {
  const begin = () => new Map<Row | Row[], Map<number, Part[]>>();
  return (context: Context, row: Row): Part[] => {
    const known = once(context, begin);
    const list = lists.get(row) ?? row;
    if (!known.has(list)) {
      const ids = [list].flat().map(({ id }) => id);
      known.set(
        list,
        Map.groupBy(read(context, JSON.stringify(ids)), ({ rowId }) => rowId),
      );
    }
    return known.get(list)?.get(row.id) ?? [];
  };
};

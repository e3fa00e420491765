import type { Database, Value } from './database.ts';
import { readTogether } from './perRow.ts';
import { Refusal } from './refusal.ts';

export type Paging = {
  first?: number | null;
  after?: string | null;
  last?: number | null;
  before?: string | null;
};

/** Of a list that has been scrolled through for years, and is asked for anew. */
const LONGEST = 1000;
export const USUAL = 10;
/** For lists that come whole when no count is given. */
export const ALL = 1e9;

export const pageSize = (asked: number | null | undefined, usual: number) => {
  if (asked && asked < 0) throw new Refusal('A page needs a positive size.');
  return asked ? Math.min(asked, LONGEST) : usual;
};

export const cursorAt = (place: number) => Buffer.from(`at:${place}`).toString('base64');
export const placeAt = (cursor: string) => {
  const [, place] = /^at:(\d+)$/.exec(Buffer.from(cursor, 'base64').toString()) ?? [];
  if (!place) throw new Refusal('This cursor is unknown.');
  return Number(place);
};

type Pieces = Record<'behind' | 'ahead', TemplateStringsArray>;
const known = new WeakMap<TemplateStringsArray, Pieces>();

/** The query, cut on either side of a cursor. The same pieces each time, as the database keeps statements by them. */
const cut = (query: TemplateStringsArray): Pieces => {
  const around = (bound: string, order: string) => {
    const texts = [...query];
    texts[0] = `SELECT * FROM (${texts[0]}`;
    texts[texts.length - 1] += `) WHERE place ${bound} `;
    texts.push(` ORDER BY place ${order} LIMIT `, '');
    return Object.assign(texts, { raw: texts });
  };
  const pieces = known.get(query) ?? { behind: around('<', 'DESC'), ahead: around('>', 'ASC') };
  known.set(query, pieces);
  return pieces;
};

/**
 * One page of the rows that a query selects, the highest `place` first:
 * page<Comment>(context, paging)`SELECT id AS place, * FROM comments WHERE questionId = ${id}`
 *
 * The cursor decides the direction, since the app sends both counts. It names a place, not a record, so a record may
 * vanish between two pages.
 */
export const page =
  <Row extends { id: number }>(
    { database }: { database: Database },
    paging: Paging,
    usual = USUAL,
  ) =>
  (query: TemplateStringsArray, ...values: Value[]) => {
    const { first, after, last, before } = paging;
    const isBackwards = !after && Boolean(before);
    const size = pageSize(isBackwards ? last : first, usual);
    const cursor = after || before;
    const place = cursor ? placeAt(cursor) : Number.MAX_SAFE_INTEGER;
    const pieces = cut(query);
    // One more than asked for tells whether the list goes on.
    const rows = database.all<Row & { place: number }>(
      isBackwards ? pieces.ahead : pieces.behind,
      ...values,
      place,
      size + 1,
    );
    const goesOn = rows.length > size;
    const nodes = rows.slice(0, size);
    if (isBackwards) nodes.reverse();
    readTogether(nodes);
    const edges = nodes.map((node) => ({ cursor: cursorAt(node.place), node }));
    return {
      edges,
      pageInfo: {
        startCursor: edges.at(0)?.cursor,
        endCursor: edges.at(-1)?.cursor,
        hasNextPage: isBackwards || goesOn,
        hasPreviousPage: isBackwards ? goesOn : Boolean(after),
      },
    };
  };

/** A list that comes whole. */
export const connection = <Node>(nodes: Node[]) => ({ edges: nodes.map((node) => ({ node })) });

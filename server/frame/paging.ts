import { Refusal } from './refusal.ts';

export type Paging = {
  first?: number | null;
  after?: string | null;
  last?: number | null;
  before?: string | null;
};

const LONGEST = 100;
const pageSize = (asked: number | null | undefined) => {
  if (asked && asked < 0) throw new Refusal('A page needs a positive size.');
  return Math.min(asked || 10, LONGEST);
};

const cursorAt = (key: number) => Buffer.from(`at:${key}`).toString('base64');
const keyAt = (cursor: string) => {
  const [, key] = /^at:(\d+)$/.exec(Buffer.from(cursor, 'base64').toString()) ?? [];
  if (!key) throw new Refusal('This cursor is unknown.');
  return Number(key);
};

/**
 * One page of records that are sorted by a falling key. The cursor decides the direction, since the app sends both
 * counts. It names a place, not a record, so a record may vanish between two pages.
 */
export const page = <Row>(rows: Row[], keyOf: (row: Row) => number, paging: Paging) => {
  const { first, after, last, before } = paging;
  let start = 0;
  let end = pageSize(first);
  if (after) {
    const key = keyAt(after);
    start = rows.filter((row) => keyOf(row) >= key).length;
    end = start + pageSize(first);
  } else if (before) {
    const key = keyAt(before);
    end = rows.filter((row) => keyOf(row) > key).length;
    start = Math.max(0, end - pageSize(last));
  }
  const edges = rows.slice(start, end).map((node) => ({ cursor: cursorAt(keyOf(node)), node }));
  return {
    edges,
    pageInfo: {
      startCursor: edges.at(0)?.cursor,
      endCursor: edges.at(-1)?.cursor,
      hasNextPage: end < rows.length,
      hasPreviousPage: start > 0,
    },
  };
};

/** A list that comes whole. */
export const connection = <Node>(nodes: Node[]) => ({ edges: nodes.map((node) => ({ node })) });

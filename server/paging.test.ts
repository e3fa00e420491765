/*
 * Walks through ten matching rows of an in-memory table, newest first, with cursors in both
 * directions. The steps depend on each other: later reads start from the cursors of earlier pages,
 * and one row is deleted in between.
 */
import { deepEqual, equal, throws } from 'node:assert/strict';
import { test } from 'node:test';
import { openDatabase } from './frame/database.ts';
import { ALL, type Paging, page } from './frame/paging.ts';

const notes = 'CREATE TABLE notes (id INTEGER PRIMARY KEY, owner INTEGER NOT NULL) STRICT';

test('a list is read page by page, both ways, and no further than asked', () => {
  const database = openDatabase(':memory:', [{ notes }]);
  // Every other one is somebody else's.
  for (let id = 1; id <= 20; id += 1) {
    database.insert`INSERT INTO notes (id, owner) VALUES (${id}, ${id % 2})`;
  }
  let rowsRead = 0;
  // Only reads through this copy are counted; inserts and deletes go to the database itself.
  const counted: typeof database = {
    ...database,
    all: <Row>(...query: Parameters<typeof database.all>) => {
      const rows = database.all<Row>(...query);
      rowsRead += rows.length;
      return rows;
    },
  };
  const read = (paging: Paging, usual?: number) => {
    const { edges, pageInfo } = page<{ id: number }>({ database: counted }, paging, usual)`
      SELECT id AS place, * FROM notes WHERE owner = ${0}`;
    const ids = edges.map(({ node }) => node.id);
    return { ids, ...pageInfo };
  };
  const see = ({ ids, hasNextPage, hasPreviousPage }: ReturnType<typeof read>) => [
    ids,
    hasPreviousPage,
    hasNextPage,
  ];

  // When both sizes are given, first wins over last. Five rows are read for a page of four: the
  // fifth only tells that there is a next page.
  const first = read({ first: 4, last: 0 });
  deepEqual(see(first), [[20, 18, 16, 14], false, true]);
  equal(rowsRead, 5);
  const second = read({ first: 4, after: first.endCursor, last: 10 });
  deepEqual(see(second), [[12, 10, 8, 6], true, true]);
  const third = read({ first: 4, after: second.endCursor });
  deepEqual(see(third), [[4, 2], true, false]);

  // The third page began at 4, so its start cursor now points to a missing row. It must still mark
  // the place between 6 and 2.
  database.change`DELETE FROM notes WHERE id = 4`;
  deepEqual(see(read({ last: 3, before: third.startCursor })), [[10, 8, 6], true, true]);
  deepEqual(see(read({ last: 9, before: second.startCursor })), [[20, 18, 16, 14], false, true]);
  deepEqual(see(read({}, ALL)), [[20, 18, 16, 14, 12, 10, 8, 6, 2], false, false]);
  throws(() => read({ after: 'bm9wZQ==' }), /cursor/);
  throws(() => read({ first: -1 }), /size/);
  database.close();
});

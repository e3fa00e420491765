/*
 * Checks that a purchase push makes the shop's and the editor's queries stale. Minimal payloads
 * for four queries are put into a mock store, the push's change is applied, and the state of each
 * query is compared before and after.
 */
import {
  commitLocalUpdate,
  createOperationDescriptor,
  type GraphQLTaggedNode,
  getRequest,
} from 'relay-runtime';
import { createMockEnvironment } from 'relay-test-utils';
import { coupleObjetItemsQuery } from '#/operations/coupleObjet/CoupleObjet';
import {
  activeObjetItemsByPositionQuery,
  objetItemsQuery,
  objetThemesQuery,
} from '#/operations/objet/Objet';
import { pushes } from './pushes';

test('what the partner buys is asked for again, by the shop and by the editor of the room', () => {
  const environment = createMockEnvironment();
  const position = 'CARPET';
  const entry = { position, hasNewItems: false, item: null };
  // Each row holds a query, its variables and its payload. The variables have to match the
  // arguments that the push looks up, because Relay keeps a field under its name and arguments
  // together.
  const lists: [GraphQLTaggedNode, object, object][] = [
    [objetThemesQuery, {}, { objetThemes: { edges: [] } }],
    [activeObjetItemsByPositionQuery, {}, { activeObjetItemsByPosition: [entry] }],
    [coupleObjetItemsQuery, { input: { position } }, { coupleObjetItems: { edges: [] } }],
    [objetItemsQuery, { input: { hasOwned: false, position } }, { objetItems: { edges: [] } }],
  ];
  const operations = lists.map(([query, variables, data]) => {
    const operation = createOperationDescriptor(getRequest(query), variables);
    environment.commitPayload(operation, data);
    return operation;
  });
  // Only asks whether the store could answer each query; nothing is fetched.
  const states = () => operations.map((operation) => environment.check(operation).status);
  // One status in the set means that all four agree. Without this check first, the later one
  // wouldn't show that the push made the difference.
  expect(new Set(states())).toEqual(new Set(['available']));

  // No theme with this id has been loaded, so that lookup has to pass quietly.
  commitLocalUpdate(environment, (store) =>
    pushes.PURCHASE_OBJET_ITEM.change(store, { position, themeId: 'theme' }),
  );
  expect(new Set(states())).toEqual(new Set(['stale']));
});

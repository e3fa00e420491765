/*
 * Counts the statements that read from SQLite while a GraphQL list is answered, and allows six at
 * most. It replaces get and all of StatementSync.prototype when it is loaded, which reaches the
 * server because serverTest runs it in this process.
 */
import { ok } from 'node:assert/strict';
import { StatementSync } from 'node:sqlite';
import { post, serverTest } from './testing.ts';

let statements = 0;
for (const name of ['get', 'all'] as const) {
  // Taken before the replacement below and applied to the same statement, so the reading itself
  // goes on as before.
  const read: (...values: never[]) => unknown = StatementSync.prototype[name];
  Object.assign(StatementSync.prototype, {
    [name](...values: never[]) {
      statements += 1;
      return read.apply(this, values);
    },
  });
}

const lists = {
  furniture: `{
    objetThemes { edges { node { items { hasOwned image { __typename } } } } }
    objetItems(input: { hasOwned: false }) { edges { node { hasOwned } } }
  }`,
  outfits: '{ petSkinBundles { edges { node { hasAllSkins items { hasOwned } } } } }',
  questions: `{
    qnas(first: 20) {
      edges { node {
        answerStatus myAnswer { text } partnerAnswer { text } commentCount isBookmarked
      } }
    }
  }`,
  memos: `{
    coupleMemos {
      edges { node { writer { subset { ... on ActiveUserSubset { nickname } } } } }
    }
  }`,
  kinlogs: `{
    kinlogs(input: { rangePlainDateString: { greaterThanOrEqualTo: "20240101" } }) {
      edges { node { isRepresented writer { id } } }
    }
  }`,
  histories: '{ histories { edges { node { title } } } }',
};

serverTest('a list takes a few statements, however long it is', async (server) => {
  await post(`${server.url}/test/settings`, { newCouplePebbles: 900 });
  const { mina, jun } = await server.couple();
  for (const text of ['a', 'b', 'c', 'd', 'e', 'f', 'g']) {
    await mina.answer(text);
    await jun.answer(text);
    await mina.ask(
      'mutation ($text: String!) { writeMemo(input: { text: $text }) { __typename } }',
      {
        text,
      },
    );
    await server.forward(24);
    await jun.ask('mutation { createNextQna { id } }');
  }
  for (const [name, query] of Object.entries(lists)) {
    const before = statements;
    const { data } = await mina.ask(query);
    // Where a query asks for two lists, as furniture does, the length of the first is checked.
    const [list] = Object.values<{ edges: object[] }>(data);
    ok(list && list.edges.length > 2, name);
    // The seven rounds above make enough questions that one read per question would already exceed
    // six.
    ok(statements - before <= 6, `${name}: ${statements - before}`);
  }
});

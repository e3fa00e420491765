/*
 * Puts the storage through trouble: a server killed amid writes, a data file left by an earlier
 * set of steps, a full database, and a folder for outfits that can't be made. Tests that need a
 * server start it on a temporary folder and speak to it through a Phone, while the others call
 * openDatabase directly. What has to survive is looked up by opening the same folder or file
 * again, which is why folders are removed only after a test has ended.
 */
import { deepEqual, equal, throws } from 'node:assert/strict';
import { mkdtemp, readdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { test } from 'node:test';
import { tables } from './domains/firstTables.ts';
import { openDatabase } from './frame/database.ts';
import { Phone, startProcess } from './testing.ts';

test('what was answered survives a server killed while writing', async (context) => {
  const PAIRLO_DATA = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(PAIRLO_DATA, { recursive: true }));
  // Called twice on the same folder, so the second process finds just what the first one left
  // there.
  const start = () => startProcess(context, PAIRLO_DATA);

  const { server, url } = await start();
  const mina = new Phone(url, 'Mina');
  await mina.signIn();
  await mina.introduce();
  const { id } = await mina.latestQuestion();
  const written: string[] = [];
  const write = async (text: string) => {
    const { data } = await mina.ask(
      `mutation ($id: ID!, $text: String!) {
        createQnaComment(input: { qnaId: $id, text: $text }) { text }
      }`,
      { id, text },
    );
    // Reached only when the answer has come. A comment that was stored but whose answer got lost
    // is not in this list.
    written.push(data.createQnaComment.text);
  };
  // SIGKILL can't be caught, so the server gets no chance to finish or close anything.
  setTimeout(() => server.kill('SIGKILL'), 150);
  const untilTheEnd = async (name: string) => {
    // Has no end of its own: it stops when a request to the dead server fails.
    for (let index = 0; ; index += 1) await write(`${name}${index}`);
  };
  // All three writers end by failing, which Promise.all would pass on as an error of the test.
  await Promise.allSettled(['a', 'b', 'c'].map(untilTheEnd));

  // Mina doesn't sign in again, so her session has to have survived as well.
  mina.url = (await start()).url;
  const { data } = await mina.ask(
    `query ($id: ID!) {
      qna(id: $id) { commentCount }
      qnaComments(input: { qnaId: $id }, first: 100) { edges { node { text } } }
    }`,
    { id },
  );
  const kept: string[] = data.qnaComments.edges.map(
    ({ node }: { node: { text: string } }) => node.text,
  );
  // The query returns at most 100 comments, so only the latest 20 answers are looked for, the
  // likeliest ones to be lost.
  deepEqual(
    written.slice(-20).filter((text) => !kept.includes(text)),
    [],
  );
  // The count may be higher: each of the three writers can have one comment stored without its
  // answer. After 40 answers, 40 to 43 are right.
  equal(data.qna.commentCount >= written.length, true);
});

test('a data file grows by the steps that it lacks and keeps what is in it', async (context) => {
  const folder = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(folder, { recursive: true }));
  const path = join(folder, 'pairlo.sqlite');
  // As the server left it before it remembered its steps by name.
  const first = new DatabaseSync(path);
  first.exec(`${tables['first-1']}; PRAGMA user_version = 1`);
  first.exec(`INSERT INTO socialAccounts (provider, name) VALUES ('GOOGLE', 'Mina')`);
  first.close();

  const letters = { 'letters-1': 'CREATE TABLE letters (text TEXT) STRICT' };
  const photos = { 'photos-1': 'CREATE TABLE photos (path TEXT) STRICT' };
  const broken = { 'broken-1': 'CREATE TABLE halfway (text TEXT) STRICT; CREATE nonsense' };
  // Each visit that succeeds leaves one more letter, so the count also tells whether an earlier
  // visit got through.
  const visit = (...domains: Record<string, string>[]) => {
    const database = openDatabase(path, [tables, ...domains]);
    database.insert`INSERT INTO letters (text) VALUES ('Hello')`;
    const counts = database.one<object>`
      SELECT (SELECT COUNT(*) FROM socialAccounts) AS accounts, COUNT(*) AS letters FROM letters`;
    database.close();
    // Rows of node:sqlite have no prototype, and the strict deepEqual compares prototypes, hence
    // the copy into a plain object.
    return { ...counts };
  };
  deepEqual(visit(letters), { accounts: 1, letters: 1 });
  // The second statement of broken-1 can't be parsed. The visit must fail before its letter is
  // stored: the next one counts 2 letters, not 3.
  throws(() => visit(photos, letters, broken));
  // Another domain's first step may come before those that are done.
  deepEqual(visit(photos, letters), { accounts: 1, letters: 2 });
  // From another branch, or from a step that was still being written.
  throws(() => visit(letters), /photos-1 \(unknown here\)[\s\S]*PAIRLO_DATA/);
  // Here the name is known, but the text is another than the one that was run.
  throws(() => visit(photos, { 'letters-1': 'CREATE TABLE notes (text TEXT)' }), /letters-1 \(ch/);
});

test('a full disk is called by its name, and what was stored before stays', () => {
  const database = openDatabase(':memory:', [{ words: 'CREATE TABLE words (text TEXT) STRICT' }]);
  // SQLite reports a database at its page limit as full, which stands in for a disk without room.
  // With its default pages of 4,096 bytes, 20 pages are 81,920 bytes: fewer than ten texts of
  // 9,000 fit, so 20 tries must fail.
  database.all`PRAGMA max_page_count = 20`;
  const long = 'x'.repeat(9_000);
  let stored = 0;
  const say = () => {
    database.transaction(() => database.insert`INSERT INTO words VALUES (${long})`);
    // Skipped when the transaction throws, so it counts just the rows that must still be there.
    stored += 1;
  };
  throws(() => Array.from({ length: 20 }, say), /full/);
  equal(database.all`SELECT 1 FROM words`.length, stored);
  database.close();
});

test('a dressed pet is shown where it can’t be stored, and after a restart', async (context) => {
  const folder = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(folder, { recursive: true }));
  const outfits = join(folder, 'outfits');
  // A file in the folder's place makes it impossible to create the folder.
  await writeFile(outfits, 'No folder can be made here.');
  const { server, url } = await startProcess(context, folder);
  const mina = new Phone(url, 'Mina');
  await mina.signIn();
  await mina.introduce();
  const { data } = await mina.ask(`{
    petSkinBundles { edges { node { items { item {
      spriteDetailStatus { status1 { source } status2 { source } }
    } } } } }
  }`);
  const { status1, status2 } = data.petSkinBundles.edges[0].node.items[0].item.spriteDetailStatus;
  equal((await fetch(status1.source)).status, 200);
  await rm(outfits);
  equal((await fetch(status2.source)).status, 200);
  // The first sheet was shown without being stored. With the file out of the way, the second one
  // is the only entry.
  equal((await readdir(outfits)).length, 1);

  server.kill();
  // The new process may have another address, so only the query part of the old one is used again.
  const { search } = new URL(status2.source);
  const restarted = await startProcess(context, folder);
  equal((await fetch(`${restarted.url}/outfits/sheet${search}`)).status, 200);
});

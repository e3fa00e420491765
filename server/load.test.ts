/*
 * Runs the server as a process with a heap of about 100 MB, sends it costly queries and checks
 * that it still answers.
 */
import { equal } from 'node:assert/strict';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { Phone, startProcess } from './testing.ts';

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

test('a server with little memory outlives a greedy caller', {
  timeout: 60_000,
}, async (context) => {
  const folder = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(folder, { recursive: true }));
  const { url } = await startProcess(context, folder, ['--max-old-space-size=100']);
  const stranger = new Phone(url, 'Stranger');
  const mina = new Phone(url, 'Mina');

  for (const index of times(40)) {
    // The index makes each of the forty texts different, about 90,000 characters apiece, so none
    // can be served as a repeat.
    await stranger.ask(`{ me { a${index}: id ${'id '.repeat(30_000)} } }`);
  }

  await mina.signIn();
  await mina.introduce();
  // Wraps the selection six times; each level multiplies the items to resolve.
  const theme = times(6).reduce((inner) => `{ items { theme ${inner} } }`, '{ id }');
  equal((await mina.ask(`{ objetThemes { edges { node ${theme} } } }`)).code, 'CF0001');

  equal((await mina.ask('{ me { id } }')).code, undefined);
});

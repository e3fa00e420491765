/*
 * Starts the server with good and bad settings and checks what the person starting it gets to
 * read. Most tests call startServer directly; the last one needs a real process, for its exit
 * status and complete output.
 */
import { equal, match, rejects } from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { startServer } from './main.ts';

test('both phones are told an address that leads to the server', async (context) => {
  for (const host of [undefined, '127.0.0.1']) {
    const { greeting, close } = await startServer({ port: 0, host, isTest: true });
    context.after(close);
    const urls = greeting.match(/http:\S+/g) ?? [];
    equal(new Set(urls).size, host ? 1 : 2);
    for (const url of urls) equal((await fetch(`${url}/settings`)).status, 200);
  }
});

test('a place that cannot be had is explained', async (context) => {
  const { url, close } = await startServer({ port: 0, isTest: true });
  context.after(close);
  const port = Number(new URL(url).port);
  await rejects(
    startServer({ port, isTest: true }),
    /^Error: Port \d+ is taken\. Is Pairlo running already\?/,
  );
  // NaN isn't undefined, so the default port doesn't replace it; 70,000 lies above the highest
  // port, 65,535.
  for (const wrong of [Number('abc'), 70_000])
    await rejects(startServer({ port: wrong, isTest: true }), /^Error: PORT has to be a number/);
  await rejects(
    startServer({ port: 0, host: '203.0.113.1', isTest: true }),
    /^Error: HOST has to be an address of this machine/,
  );
});

test('data that cannot be read end the start with a sentence and nothing else', (context) => {
  const folder = mkdtempSync(join(tmpdir(), 'pairlo-'));
  context.after(() => rmSync(folder, { recursive: true }));
  writeFileSync(join(folder, 'pairlo.sqlite'), 'This was a database once. '.repeat(100));
  const { status, output } = spawnSync(process.execPath, [join(import.meta.dirname, 'main.ts')], {
    env: { ...process.env, PORT: '0', PAIRLO_DATA: folder },
    encoding: 'utf8',
  });
  equal(status, 1);
  // The output joins stdout and stderr, and the anchors leave no room for a stack trace.
  match(output.join(''), /^Pairlo can't use its data in .*: file is not a database\n$/);
});

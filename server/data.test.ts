import { deepEqual, equal } from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { Phone } from './testing.ts';

test('what was answered survives a server killed while writing', async (context) => {
  const PAIRLO_DATA = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(PAIRLO_DATA, { recursive: true }));
  const start = async () => {
    const server = spawn('node', [join(import.meta.dirname, 'main.ts')], {
      env: { ...process.env, PAIRLO_DATA, PORT: '0' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    context.after(() => server.kill('SIGKILL'));
    for await (const line of server.stdout) {
      const [url] = /http:\S+/.exec(String(line)) ?? [];
      if (url) return { server, url };
    }
    throw new Error('The server has not started.');
  };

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
    written.push(data.createQnaComment.text);
  };
  setTimeout(() => server.kill('SIGKILL'), 150);
  const untilTheEnd = async (name: string) => {
    for (let index = 0; ; index += 1) await write(`${name}${index}`);
  };
  await Promise.allSettled(['a', 'b', 'c'].map(untilTheEnd));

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
  deepEqual(
    written.slice(-20).filter((text) => !kept.includes(text)),
    [],
  );
  equal(data.qna.commentCount >= written.length, true);
});

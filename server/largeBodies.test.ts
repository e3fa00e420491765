/*
 * Serves 40 MiB through sendInPieces to a client that doesn't read at first, and counts how much
 * has been produced meanwhile.
 */
import { equal } from 'node:assert/strict';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { sendInPieces } from './frame/largeBodies.ts';

test('what a phone has yet to take is not in memory', async (context) => {
  const size = 40 * 1024 * 1024;
  let read = 0;
  const server = createServer((_, response) =>
    sendInPieces(response, size, (start, length) => {
      // The last piece may reach past the end, so it is cut to the size.
      read = Math.min(start + length, size);
      return new Uint8Array(read - start);
    }),
  ).listen(0, '127.0.0.1');
  context.after(() => server.close());
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  const answer = await new Promise<IncomingMessage>((resolve) =>
    get({ host: '127.0.0.1', port }, resolve),
  );

  // Until the loop below reads the answer, only buffers fill up, so most pieces should remain
  // unmade.
  await wait(300);
  equal(read < size / 2, true);
  let taken = 0;
  for await (const part of answer) taken += part.length;
  equal(taken, size);
});

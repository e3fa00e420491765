import { ReadableStream } from 'node:stream/web';
import { TextDecoder, TextEncoder } from 'node:util';
import type { PushMessage } from './push';
import { readPushes } from './pushStream';

const message = (id: string) =>
  `data: ${JSON.stringify({ id, title: 'Jun answered', data: { qnaId: id } })}\n\n`;

/** A server that keeps each connection open until the test breaks it. */
const openServer = () => {
  const connections: { send: (text: string) => void; hangUp: () => void }[] = [];
  const answer = { status: 200 };
  const request = jest.fn(async (_url: string, _init: RequestInit) => {
    const body = new ReadableStream<Uint8Array>({
      start(stream) {
        connections.push({
          send: (text) => stream.enqueue(new TextEncoder().encode(text)),
          hangUp: () => stream.error(new TypeError('network error')),
        });
      },
    });
    return { ok: answer.status === 200, status: answer.status, body };
  });
  global.fetch = request as unknown as typeof fetch;
  return { connections, answer, request };
};

Object.assign(globalThis, { TextDecoder });

const ignored = { receive() {}, onReconnect() {} };

const flush = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());

test('goes on after a break and when the connection returns', async () => {
  const { connections, request } = openServer();
  const received: PushMessage[] = [];
  const onReconnect = jest.fn();
  const stop = readPushes('Bearer mina', { receive: (one) => received.push(one), onReconnect });
  await flush();
  expect(request.mock.calls[0]?.[1].headers).toEqual({ Authorization: 'Bearer mina' });

  const [head, tail] = [message('1').slice(0, 20), message('1').slice(20)];
  connections[0]?.send(`:\n\n${head}`);
  connections[0]?.send(`${tail}data: {"unknown":true}\n\n`);
  await flush();
  expect(received).toEqual([{ id: '1', data: { title: 'Jun answered', qnaId: '1' } }]);

  connections[0]?.hangUp();
  await jest.advanceTimersByTimeAsync(1000);
  // The server hears from where to go on, and the app that it may have missed something.
  expect(request.mock.calls[1]?.[1].headers).toMatchObject({ 'Last-Event-ID': '1' });
  expect(onReconnect).toHaveBeenCalledTimes(1);
  connections[1]?.send(message('2'));
  await flush();

  window.dispatchEvent(new Event('online'));
  await flush();
  connections[2]?.send(message('3'));
  connections[1]?.send(message('3'));
  await flush();
  expect(received.map(({ id }) => id)).toEqual(['1', '2', '3']);

  stop();
  connections[2]?.hangUp();
  await jest.advanceTimersByTimeAsync(5000);
  expect(connections).toHaveLength(3);
});

test('begins anew when the server has gone silent', async () => {
  const { connections } = openServer();
  const stop = readPushes('Bearer mina', ignored);
  await jest.advanceTimersByTimeAsync(30_000);
  connections[0]?.send(':\n\n');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(connections).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(connections).toHaveLength(2);
  stop();
});

test('gives up when the session has ended', async () => {
  const { answer, request } = openServer();
  answer.status = 401;
  readPushes('Bearer gone', ignored);
  await jest.advanceTimersByTimeAsync(5000);
  expect(request).toHaveBeenCalledTimes(1);
});

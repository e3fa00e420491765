import { create, number, optional, record, string, type, union } from 'superstruct';
import { phoneStorage } from './phoneStorage';
import type { PushMessage } from './push';
import { SERVER } from './server';

const push = type({
  id: union([string(), number()]),
  title: optional(string()),
  body: optional(string()),
  data: record(string(), string()),
});

const LAST_PUSH = 'lastPush';
const PAUSE = 1000;
/** The server gives a sign of life every 15 s; without any, the network has lost the connection unnoticed. */
const LONGEST_SILENCE = 40_000;

const parse = (line: string): PushMessage | undefined => {
  if (!line.startsWith('data:')) return;
  try {
    const { id, title, body, data } = create(JSON.parse(line.slice(5)), push);
    return { id: String(id), data: { ...(title && { title }), ...(body && { body }), ...data } };
  } catch {
    // A message that this build doesn't know is none of its business.
  }
};

export type PushListeners = {
  receive: (message: PushMessage) => void;
  /** Called with each new connection but the first. Tells for how many milliseconds nothing was heard. */
  onReconnect: (silence: number) => void;
};

/**
 * Reads the server's pushes until it is stopped; begins anew after a break and when the connection returns. `heardAt` tells
 * of a former connection.
 */
export const readPushes = (
  session: string,
  { receive, onReconnect }: PushListeners,
  heardAt?: number,
) => {
  let request = new AbortController();
  let timer: ReturnType<typeof setTimeout>;

  const beginAfter = (pause: number) => {
    clearTimeout(timer);
    timer = setTimeout(begin, pause);
  };

  const read = async () => {
    const { signal } = request;
    const last = phoneStorage.getString(LAST_PUSH);
    const { ok, body, status } = await fetch(`${SERVER}/events`, {
      // The server keeps every push until it is named here, or a later one.
      headers: { Authorization: session, ...(last && { 'Last-Event-ID': last }) },
      signal,
    });
    if (status === 401) return stop();
    if (!ok || !body) return;
    if (heardAt) onReconnect(Date.now() - heardAt);
    heardAt = Date.now();
    const reader = body.getReader();
    const decoder = new TextDecoder();
    let rest = '';
    for (;;) {
      const { done, value } = await reader.read();
      if (done || signal.aborted) return;
      heardAt = Date.now();
      beginAfter(LONGEST_SILENCE);
      const lines = (rest + decoder.decode(value, { stream: true })).split('\n');
      rest = lines.pop() ?? '';
      for (const line of lines) {
        const message = parse(line);
        if (!message || signal.aborted) continue;
        phoneStorage.set(LAST_PUSH, message.id);
        receive(message);
      }
    }
  };

  const begin = async () => {
    request.abort();
    request = new AbortController();
    const { signal } = request;
    beginAfter(LONGEST_SILENCE);
    await read().catch(() => {});
    if (!signal.aborted) beginAfter(PAUSE);
  };

  const stop = () => {
    clearTimeout(timer);
    request.abort();
    globalThis.removeEventListener?.('online', begin);
  };

  globalThis.addEventListener?.('online', begin);
  begin();
  return stop;
};

import { SERVER } from './server';

const PAUSE = 2000;
const TIME_LIMIT = 5000;

/** A request that the network has swallowed would wait for minutes: `ask` is told to give up after so many milliseconds. */
export const withinTime = async <Answer>(
  time: number,
  ask: (limit: AbortSignal) => Promise<Answer>,
): Promise<Answer> => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), time);
  try {
    return await ask(limit.signal);
  } finally {
    clearTimeout(timer);
  }
};

/** What any server answers at once. */
export const askForSettings = () =>
  withinTime(TIME_LIMIT, async (signal) => {
    const answer = await fetch(`${SERVER}/settings`, { cache: 'no-store', signal });
    if (!answer.ok) throw new Error(`The server answers with ${answer.status}`);
    return answer;
  });

export const isServerThere = (): Promise<boolean> =>
  askForSettings().then(
    () => true,
    () => false,
  );

const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout>;

const wait = () => {
  clearTimeout(timer);
  if (waiting.size) timer = setTimeout(check, PAUSE);
};

const check = async () => {
  clearTimeout(timer);
  if (!waiting.size) return;
  if (await isServerThere()) {
    const listeners = [...waiting];
    waiting.clear();
    for (const listener of listeners) listener();
  }
  wait();
};

globalThis.addEventListener?.('online', check);

/**
 * Calls back once when the server can be reached again, for what failed to load for want of a connection.
 * Gives the function that stops waiting.
 */
export const onConnectionReturn = (listener: () => void): (() => void) => {
  waiting.add(listener);
  wait();
  return () => {
    waiting.delete(listener);
  };
};

/** Calls back as soon as the server can be reached, which may be now. */
export const onConnection = async (listener: () => void) => {
  if (await isServerThere()) listener();
  else onConnectionReturn(listener);
};

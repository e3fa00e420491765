import { SERVER } from './server';

const PAUSE = 2000;

/**
 * Calls back once when the server can be reached again, for what failed to load for want of a connection.
 * Gives the function that stops waiting.
 */
export const onConnectionReturn = (listener: () => void): (() => void) => {
  let isWaiting = true;
  let timer: ReturnType<typeof setTimeout>;

  const stop = () => {
    isWaiting = false;
    clearTimeout(timer);
    globalThis.removeEventListener?.('online', check);
  };
  const check = async () => {
    clearTimeout(timer);
    const answer = await fetch(`${SERVER}/settings`, { cache: 'no-store' }).catch(() => null);
    if (!isWaiting) return;
    if (answer?.ok) {
      stop();
      listener();
    } else timer = setTimeout(check, PAUSE);
  };

  timer = setTimeout(check, PAUSE);
  globalThis.addEventListener?.('online', check);
  return stop;
};

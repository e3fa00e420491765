import { useSyncExternalStore } from 'react';
import { appState } from '#/platform/appState';

const MINUTE_MS = 60_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout>;

const look = () => {
  for (const listener of listeners) listener();
  wait();
};
const wait = () => {
  clearTimeout(timer);
  if (listeners.size) timer = setTimeout(look, MINUTE_MS - (Date.now() % MINUTE_MS));
};
// Phones let timers sleep while the app does.
appState.subscribe(look);

const follow = (listener: () => void) => {
  listeners.add(listener);
  wait();
  return () => {
    listeners.delete(listener);
    wait();
  };
};

/**
 * What `read` makes of the present moment, up to date as each minute begins and when the app comes back. Without it a
 * component keeps what it has drawn by the time, as nothing else has changed. `read` gives no new objects.
 */
export const useClock = <Value>(read: () => Value) => useSyncExternalStore(follow, read);

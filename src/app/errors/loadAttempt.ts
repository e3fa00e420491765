import { createContext } from 'react';

let latest = 0;

export const currentAttempt = () => latest;
export const countFailure = () => {
  latest += 1;
};

/** The attempt that whatever loads inside a `SuspenseOrganizer` belongs to. Each failure begins another. */
export const LoadAttempt = createContext(0);

import { createContext } from 'react';

/** Leaves the page around, where that can be left. Its error screens offer it. */
export const WayOut = createContext<(() => void) | undefined>(undefined);

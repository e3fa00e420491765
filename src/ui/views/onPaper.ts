import { createContext } from 'react';

/** Whether a page's paper lies below already. */
export const OnPaper = createContext(false);

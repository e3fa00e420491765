import type { ReactNode } from 'react';

type Props = { children: ReactNode };

/** On phones the stack itself moves its pages. */
export const PageEntrance = ({ children }: Props) => children;

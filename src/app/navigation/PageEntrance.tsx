import type { ReactNode } from 'react';

type Props = { isFromTheSide: boolean; children: ReactNode };

/** On phones the stack itself moves its pages. */
export const PageEntrance = ({ children }: Props) => children;

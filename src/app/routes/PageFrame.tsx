import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

export type PageFrameProps = {
  /** Of the page, or of the pages that it holds. */
  name: string;
  animation: NativeStackNavigationOptions['animation'];
  /** Whether it takes the place of another page now. What glides in does so anyway. */
  comesIn?: boolean;
  children: ReactNode;
};

/** On phones the stack itself moves its pages, and the screen reader with them. */
export const PageFrame = ({ children }: PageFrameProps) => children;

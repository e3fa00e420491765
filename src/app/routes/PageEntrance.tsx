import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

type Props = { animation: NativeStackNavigationOptions['animation']; children: ReactNode };

/** On phones the stack itself moves its pages. */
export const PageEntrance = ({ children }: Props) => children;

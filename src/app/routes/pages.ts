import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { PageName } from './params';

type PageRow = {
  /** Without any, a page rises from below and no swipe closes it. */
  options?: NativeStackNavigationOptions;
  /** Pages with a press that opens this one. It is fetched while one of them is in sight. */
  openedFrom?: readonly PageName[];
  /** Only there while the Kinlog renewal is on. */
  isKinlogRenewal?: true;
  page: ComponentType & { prefetch?: () => Promise<void> };
};

/** What a stack shows, by name and in this order. */
export type Pages = Partial<Record<PageName, PageRow>>;

export const FROM_THE_SIDE: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  gestureEnabled: true,
};

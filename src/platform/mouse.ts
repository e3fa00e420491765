import type { RefObject } from 'react';

/** To the next page, or back to the last one. */
export type Way = 1 | -1;

/** Phones are swiped. */
export const useWheelTurns = (_view: RefObject<unknown>, _turn: (way: Way) => void) => {};
export const useDragTurns = (_view: RefObject<unknown>, _turn: (way: Way) => void) => {};
export const useDragsWithoutPress = (_view: RefObject<unknown>) => {};

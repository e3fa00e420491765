import type { Histories, Pushes } from './types.ts';

export const pushes = {} satisfies Pushes;

export const histories = {} satisfies Histories;

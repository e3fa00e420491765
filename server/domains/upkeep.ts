/*
 * Runs two time-driven chores on one context; if the first throws, the second is skipped.
 */
import type { Context } from '../frame/world.ts';
import { announcePairloTimes } from './pairloTime.ts';
import { forgetParted } from './parting.ts';

/** Whatever only time brings about. */
export const keepUp = (context: Context) => {
  announcePairloTimes(context);
  forgetParted(context);
};

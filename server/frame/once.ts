import type { Context } from './world.ts';

/** Reads something once for a whole request, however many fields ask for it; and anew after each change. */
export const once = <Value>(context: Context, read: (context: Context) => Value): Value => {
  if (!context.known.has(read)) context.known.set(read, read(context));
  return context.known.get(read) as Value;
};

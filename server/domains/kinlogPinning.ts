/*
 * Pins or unpins an entry, clearing the other pins of its day first, and settles what becomes of a
 * pin when its entry changes day.
 */
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf } from './caller.ts';
import { type Entry, entriesBetween, entryWith } from './kinlog.ts';
import { signalEntry } from './kinlogMessages.ts';
import { addPin, isPinned, removePin } from './kinlogPins.ts';

const pinnedOn = (context: Context, day: string) =>
  entriesBetween(context, coupleOf(context), day, day).filter((entry) => isPinned(context, entry));

/** An entry's pin comes along to its new day, unless that day has one already. */
export const movePin = (context: Context, entry: Entry, day: string) => {
  if (day !== entry.day && pinnedOn(context, day).length) removePin(context, entry);
};

export const resolvers = {
  Mutation: {
    updateRepresentedSeal(_, { input }: Input<{ id: string; isRepresented: boolean }>, context) {
      const kinlog = entryWith(context, input.id);
      if (isPinned(context, kinlog) === input.isRepresented) return { kinlog };
      // Can hold several entries, as pins carry no day and an anniversary may have moved onto this
      // one.
      const former = pinnedOn(context, kinlog.day);
      for (const entry of former) removePin(context, entry);
      if (input.isRepresented) addPin(context, kinlog);
      // Signals wait until every pin is settled, since each reports its entry's current state.
      // When unpinning, former includes kinlog itself, which is skipped here and signalled once
      // below.
      for (const entry of former) {
        if (entry.id !== kinlog.id) signalEntry(context, 'UPDATE_KINLOG_DIARY', entry);
      }
      signalEntry(context, 'UPDATE_KINLOG_DIARY', kinlog);
      return { kinlog };
    },
  },
} satisfies Resolvers;

import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Entry, entriesBetween, entryWith, writingCouple } from './kinlog.ts';
import { signalEntry } from './kinlogMessages.ts';
import { addPin, isRepresented, removePin } from './kinlogPins.ts';

const pinnedOn = (context: Context, day: string) =>
  entriesBetween(context, writingCouple(context), day, day).find((entry) =>
    isRepresented(entry, null, context),
  );

/** An entry's pin comes along to its new day, unless that day has one already. */
export const movePin = (context: Context, entry: Entry, day: string) => {
  if (day === entry.day || !isRepresented(entry, null, context)) return;
  removePin(context, entry);
  if (!pinnedOn(context, day)) addPin(context, { ...entry, day });
};

export const resolvers = {
  Mutation: {
    updateRepresentedSeal(_, { input }: Input<{ id: string; isRepresented: boolean }>, context) {
      const kinlog = entryWith(context, input.id);
      const former = pinnedOn(context, kinlog.day);
      if (isRepresented(kinlog, null, context) === input.isRepresented) return { kinlog };
      if (input.isRepresented) addPin(context, kinlog);
      else removePin(context, kinlog);
      if (former && former.id !== kinlog.id) signalEntry(context, 'UPDATE_KINLOG_DIARY', former);
      signalEntry(context, 'UPDATE_KINLOG_DIARY', kinlog);
      return { kinlog };
    },
  },
} satisfies Resolvers;

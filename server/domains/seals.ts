/*
 * Serves a fixed set of seals, built in memory when the module loads, and checks which of them an
 * editor may use. Seals point to their theme by `themeType`, which doubles as the position in the
 * lists.
 */
import { recordId } from '../frame/ids.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import { coupleOf } from './caller.ts';

/** Seals are the same for everybody and never change. */
const since = { createdAt: '2024-01-01T00:00:00.000Z', updatedAt: '2024-01-01T00:00:00.000Z' };

/**
 * Each theme must stand at the index that equals its `themeType`, since `themes[themeType]` looks
 * it up. Here `seals` is a count, from which the list below is made.
 */
const themes = [
  { themeType: 0, seals: 12 },
  { themeType: 1, seals: 12 },
  // Those of anniversaries, which nobody picks.
  { themeType: 2, seals: 5 },
].map((theme) => ({ id: `${theme.themeType}`, order: theme.themeType, ...theme, ...since }));

/**
 * Ids join theme and position, both from 0: theme 2 has `2-0` to `2-4`. Changing a count or the
 * order changes which ids exist.
 */
const seals = themes.flatMap(({ themeType, seals }) =>
  Array.from({ length: seals }, (_, sealType) => ({
    id: `${themeType}-${sealType}`,
    themeType,
    sealType,
    ...since,
  })),
);
type Seal = (typeof seals)[number];

const themesToPick = themes.slice(0, 2);

export const sealWith = (id: string) => seals.find((seal) => seal.id === id);

/** The record id of a seal that the editors offer. */
export const checkedSealId = (id: string) => {
  const seal = sealWith(recordId('SealNode', id));
  // `themesToPick` ends at index 1, so a seal of theme 2 exists but finds no theme here and is
  // refused.
  if (!seal || !themesToPick[seal.themeType]) throw new Refusal('There is no such seal to pick.');
  return seal.id;
};

export const resolvers = {
  Query: {
    seals(_, { input }: Input<{ sealThemeIds: string[] }>) {
      const asked = input.sealThemeIds.map((id) => recordId('SealThemeNode', id));
      return connection(seals.filter(({ themeType }) => asked.includes(`${themeType}`)));
    },

    coupleCalendarSealThemes(_, _args, context) {
      const { id, createdAt } = coupleOf(context);
      return connection(
        themesToPick.map((sealTheme) => ({
          id: `${id}-${sealTheme.id}`,
          createdAt,
          updatedAt: createdAt,
          sealTheme,
        })),
      );
    },
  },

  SealNode: {
    sealTheme: ({ themeType }: Seal) => themes[themeType],
  },
} satisfies Resolvers;

/*
 * Keeps the chosen time and its readable text side by side. Both are written in one call and
 * cleared in one call, so neither is there without the other.
 */
import type { PairloTimesQuery$data } from '#/__generated__/PairloTimesQuery.graphql';
import { createUserStore } from '#/app/session/createUserStore';
import { toLocalText } from './timeOfDay';

export type PairloTime = NonNullable<PairloTimesQuery$data['pairloTimes']>[number];

type Choice = {
  selectedPairloTime: PairloTime | null;
  /** The same in the couple's language. */
  selectedLocalTime: string | null;
};

type PairloTimeStore = Choice & {
  setSelectedPairloTime: (choice: { pairloTime: PairloTime; locale?: string | null }) => void;
  resetPairloTimeStore: () => void;
};

const nothingChosen: Choice = { selectedPairloTime: null, selectedLocalTime: null };

/** What the user has chosen, for all steps of the page. */
export const usePairloTimeStore = createUserStore<PairloTimeStore>((set) => ({
  ...nothingChosen,
  // The text is worked out once, at the choice. A later change of locale or zone leaves it alone
  // until this is called again.
  setSelectedPairloTime: ({ pairloTime, locale }) =>
    set({ selectedPairloTime: pairloTime, selectedLocalTime: toLocalText(pairloTime, locale) }),
  resetPairloTimeStore: () => set(nothingChosen),
}));

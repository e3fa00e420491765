import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import { commonUtils } from '#/utils/commonUtils';

/** What the pet tries on. */
export type Selection = { type: 'wear'; key: CouplePetSkinFragment$key } | { type: 'takeOff' };

type FittingRoom = {
  /** What it wears at home, until something else is picked. Undefined until it has come in. */
  selectedCouplePetSkin: Selection | undefined;
  setSelectedCouplePetSkin: (selection: Selection) => void;
  /** Hears what it wears at home. The partner may change that, too. */
  setWorn: (selection: Selection) => void;
};

export const [usePetSkinCustomPage, FittingRoomProvider] = commonUtils.createCtx<FittingRoom>();

export const keyOf = (selection: Selection | undefined) =>
  selection?.type === 'wear' ? selection.key : null;

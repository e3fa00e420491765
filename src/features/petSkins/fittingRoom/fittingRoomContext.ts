import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import { commonUtils } from '#/utils/commonUtils';

/** What the pet tries on. Nothing is chosen until it has come in as it is. */
export type Selection = { type: 'wear'; key: CouplePetSkinFragment$key } | { type: 'takeOff' };

type FittingRoom = {
  selectedCouplePetSkin: Selection | undefined;
  setSelectedCouplePetSkin: (selection: Selection) => void;
};

export const [usePetSkinCustomPage, FittingRoomProvider] = commonUtils.createCtx<FittingRoom>();

export const keyOf = (selection: Selection | undefined) =>
  selection?.type === 'wear' ? selection.key : null;

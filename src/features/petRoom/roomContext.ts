import { commonUtils } from '#/utils/commonUtils';

type Room = {
  /** How much larger the room is drawn than its design. */
  aspectRatio: number;
  isPreviewMode: boolean;
};

export const [useRoom, RoomProvider] = commonUtils.createCtx<Room>();

/** For what keeps its size in every room but a smaller one than designed. */
export const useShrinkage = () => Math.min(useRoom().aspectRatio, 1);

import { IMAGES } from '#/ui/pictures/memos';

const frames: Record<string, typeof IMAGES.TIME_CAPSULE_FRAME_ONE | undefined> = {
  ONE: IMAGES.TIME_CAPSULE_FRAME_ONE,
  TWO: IMAGES.TIME_CAPSULE_FRAME_TWO,
  THREE: IMAGES.TIME_CAPSULE_FRAME_THREE,
  FOUR: IMAGES.TIME_CAPSULE_FRAME_FOUR,
};

/** The envelope of a letter. One of a later version of the app is missing here. */
export const frameOf = (frameIndex: string) => frames[frameIndex];

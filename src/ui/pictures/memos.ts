import timeCapsuleBackground from '#/assets/images/timeCapsule/timeCapsuleBackground.png';
import timeCapsuleEmpty1 from '#/assets/images/timeCapsule/timeCapsuleEmpty1.png';
import timeCapsuleFrame1 from '#/assets/images/timeCapsule/timeCapsuleFrame1.png';
import timeCapsuleFrame2 from '#/assets/images/timeCapsule/timeCapsuleFrame2.png';
import timeCapsuleFrame3 from '#/assets/images/timeCapsule/timeCapsuleFrame3.png';
import timeCapsuleFrame4 from '#/assets/images/timeCapsule/timeCapsuleFrame4.png';
import timeCapsuleLock from '#/assets/images/timeCapsule/timeCapsuleLock.png';
import timeCapsuleSheet from '#/assets/images/timeCapsule/timeCapsuleSheet.png';
import { IMAGES as SHARED } from './images';

/** Memos and slow letters. */
export const IMAGES = {
  ...SHARED,
  /** 120 × 120 */
  TIME_CAPSULE_EMPTY1: timeCapsuleEmpty1,
  /** 375 × 812 */
  TIME_CAPSULE_BACKGROUND: timeCapsuleBackground,
  /** 100 × 100 */
  TIME_CAPSULE_LOCK: timeCapsuleLock,
  /** 290 × 276 */
  TIME_CAPSULE_SHEET: timeCapsuleSheet,
  /** 296 × 340 */
  TIME_CAPSULE_FRAME_ONE: timeCapsuleFrame1,
  /** 296 × 340 */
  TIME_CAPSULE_FRAME_TWO: timeCapsuleFrame2,
  /** 296 × 340 */
  TIME_CAPSULE_FRAME_THREE: timeCapsuleFrame3,
  /** 296 × 340 */
  TIME_CAPSULE_FRAME_FOUR: timeCapsuleFrame4,
};

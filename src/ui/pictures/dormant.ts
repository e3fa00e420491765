import dormantQuestionBox from '#/assets/images/dormant/dormantQuestionBox.png';
import tutorial from '#/assets/images/dormant/tutorial.png';
import dormantDefault from '#/assets/images/sprites/dormant/dormantDefault.png';
import dormantInteraction from '#/assets/images/sprites/dormant/dormantInteraction.png';
import dormantUnlock from '#/assets/images/sprites/dormant/dormantUnlock.png';
import dormantUnlockAvailable from '#/assets/images/sprites/dormant/dormantUnlockAvailable.png';
import { sheet, upTo } from './sheet';

// A pet that has waited too long sleeps as a stone.

export const DORMANT_IMAGES = {
  /** 375 × 125, lies on the floor's sheet. */
  BACKGROUND_TEXT_BOX: dormantQuestionBox,
  /** 340 × 222 */
  TUTORIAL: tutorial,
};

export const DORMANT_SPRITES = {
  DEFAULT: sheet(dormantDefault, 3, 3, { basic: upTo(3) }),
  /** Lies over the stone when it is touched. */
  INTERACTION: sheet(dormantInteraction, 3, 3, { basic: upTo(3) }),
};

export const UNLOCK_SPRITES = {
  UNLOCK_AVAILABLE: sheet(dormantUnlockAvailable, 3, 12, { basic: upTo(3) }),
  /** Plays once. */
  UNLOCK: sheet(dormantUnlock, 6, 6, { basic: upTo(6) }),
};

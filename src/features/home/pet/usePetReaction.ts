/*
 * Picks the lines, sprite and text-box background for a touched pet, from the dormant pictures or
 * the usual ones. The keys of both results are prop names of PetInteractionOverlay, so a result
 * can be spread into it.
 */
import { useTranslation } from 'react-i18next';
import { DORMANT_IMAGES, DORMANT_SPRITES } from '#/ui/pictures/dormant';
import { IMAGES } from '#/ui/pictures/images';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';

/** What a touched pet says, and how it looks meanwhile. A stone talks in its sleep. */
export const usePetReaction = (isStone: boolean, sleepTalk: readonly string[]) => {
  // Called before the branch, since hooks must run in the same order when isStone changes.
  const { t } = useTranslation();
  if (isStone)
    return {
      descriptions: sleepTalk,
      petOverlaySpriteSource: DORMANT_SPRITES.INTERACTION,
      bottomBoxBackgroundSource: DORMANT_IMAGES.BACKGROUND_TEXT_BOX,
    };
  return {
    descriptions: [
      t('homePetInteract.textBoxDescription1'),
      t('homePetInteract.textBoxDescription2'),
      t('homePetInteract.textBoxDescription3'),
    ],
    petOverlaySpriteSource: SPRITE_IMAGES.PET_INTERACTION_DEFAULT,
    bottomBoxBackgroundSource: IMAGES.BACKGROUND_TEXT_BOX_INTERACT,
  };
};

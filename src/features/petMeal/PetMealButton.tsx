/*
 * Draws the spoon that starts a meal, or nothing when no meal is available. The sprite settles
 * both whether the button is there and how it looks. A press is felt as a heavy tap and handed to
 * the parent.
 */
import { useTranslation } from 'react-i18next';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { Touchable } from '#/ui/buttons/Touchable';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { SPRITE_PET_MEAL_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { commonUtils } from '#/utils/commonUtils';
import { useNeedPetMealAd, useUserPetMealMetadata } from './useUserPetMealMetadata';

const { haptics } = commonUtils;
const SIZE = 50;
/** By then something has opened above it. */
const NEXT_PRESS_MS = 1_000;

const useSpoonSprite = () => {
  const { isFeedPetMealAvailable } = useUserPetMealMetadata();
  const isAdNeeded = useNeedPetMealAd();
  const [hasBeenUsed] = useStoredBoolean(STORAGE.HAS_RANDOM_PET_MEAL_BEEN_USED);
  // The order matters: no available meal beats everything, and a needed ad beats the stored flag.
  // Somebody who has never used the spoon but needs an ad sees SPOON_AD, not SPOON_NEW.
  if (!isFeedPetMealAvailable) return undefined;
  if (isAdNeeded) return SPRITE_PET_MEAL_IMAGES.SPOON_AD;
  return hasBeenUsed ? SPRITE_PET_MEAL_IMAGES.SPOON : SPRITE_PET_MEAL_IMAGES.SPOON_NEW;
};

/** The spoon. A pet that is full needs none. */
export function PetMealButton({ onPressPetMeal }: { onPressPetMeal: () => void }) {
  const { t } = useTranslation();
  // Its source is also the `key` below, so a change of picture mounts a fresh sprite.
  const sprite = useSpoonSprite();
  // Wraps the tap and the callback together, so a press that is held back has neither.
  const firstPress = useFirstPress(NEXT_PRESS_MS);
  if (!sprite) return null;
  return (
    <Touchable
      aria-label={t('petMeal.feed')}
      hitSlop={10}
      activeOpacity={0.8}
      onPress={() =>
        firstPress(() => {
          haptics.impactAsync(haptics.ImpactFeedbackStyle.Heavy);
          onPressPetMeal();
        })
      }
      style={styles.spoon}
    >
      <LoopingSprite key={String(sprite.source)} sprite={sprite} width={SIZE} />
    </Touchable>
  );
}

const styles = { spoon: { width: SIZE, height: SIZE, marginLeft: 10 } } as const;

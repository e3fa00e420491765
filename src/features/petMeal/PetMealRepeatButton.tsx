/*
 * Offers another meal with the number that is left, and shows by its look whether an ad comes
 * first. Both buttons call the same handler; the ad itself is decided where the game is started.
 */
import { useTranslation } from 'react-i18next';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { Button } from '#/ui/buttons/Button';
import { IconButtonMediumPrimary } from '#/ui/buttons/IconButtonMediumPrimary';
import { ICONS } from '#/ui/pictures/icons';
import { ADDABLE_PET_MEAL_MAX_COUNT } from './petMealResults';
import { useUserPetMealMetadata } from './useUserPetMealMetadata';

export function PetMealRepeatButton({ onPressConfirm }: { onPressConfirm: () => void }) {
  const { t } = useTranslation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const { isFeedPetMealAvailable, availableFeedPetMealCount } = useUserPetMealMetadata();
  // With 3 meals left and a maximum of 4 it ends in "(3/4)".
  const title = isFeedPetMealAvailable
    ? `${t('petMeal.oneMore')} (${availableFeedPetMealCount}/${ADDABLE_PET_MEAL_MAX_COUNT})`
    : t('petMeal.notAvailable');

  // The ad's icon is only for couples without gold who have a meal left. Until the server has
  // told, the availability is undefined, which gives the disabled button.
  if (isPremiumCouple || !isFeedPetMealAvailable)
    return (
      <Button
        size="medium"
        title={title}
        disabled={!isFeedPetMealAvailable}
        onPress={onPressConfirm}
      />
    );
  return (
    <IconButtonMediumPrimary
      width={160}
      iconProps={{ source: ICONS.AD2, size: 22 }}
      title={title}
      textVariants="body2Bold"
      onPress={onPressConfirm}
    />
  );
}

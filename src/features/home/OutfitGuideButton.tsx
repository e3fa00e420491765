/*
 * Shows a floating button that opens a guide to dressing the pet, until it has been pressed once.
 * The stored flag and the feature flag go into homeStatusRules.tutorialButton, which decides on
 * showing it and wraps the press.
 */
import { useTranslation } from 'react-i18next';
import { PET_SKIN_LINKS } from '#/app/config/constants';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { openLink } from '#/platform/links';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { FloatingImageButton } from '#/ui/buttons/FloatingImageButton';
import { IMAGES } from '#/ui/pictures/images';
import { homeStatusRules } from './homeStatusRules';

/**
 * Also the limit by which PetCareRow tells a low screen: a row of 54 counts as low, one of 55 does
 * not.
 */
export const OUTFIT_GUIDE_SIZE = 55;

/** Shows once how the pet gets dressed. */
export function OutfitGuideButton() {
  const { t } = useTranslation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { isPetSkinAvailable } = useNewFeature().newFeaturesAvailable;
  // Nothing stored yet counts as not seen.
  const [hasBeenSeen = false, setHasBeenSeen] = useStoredBoolean(STORAGE.PET_SKIN_TUTORIAL);
  const { isShow, handlePress } = homeStatusRules.tutorialButton({
    hasPetSkinFeature: isPetSkinAvailable,
    hasBeenSeenTutorial: hasBeenSeen,
    pressHandler() {
      setHasBeenSeen(true);
      // There are two guides: 'ja' opens its own and any other locale, 'en' for instance, opens
      // the 'ko' one.
      openLink(PET_SKIN_LINKS.TUTORIAL[coupleLocale === 'ja' ? 'ja' : 'ko']);
    },
  });
  return (
    isShow && (
      <FloatingImageButton
        source={IMAGES.PET_SKIN_TUTORIAL_ICON}
        size={OUTFIT_GUIDE_SIZE}
        aria-label={t('petSkin.howItWorks')}
        onPress={handlePress}
      />
    )
  );
}

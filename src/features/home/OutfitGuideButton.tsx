import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PET_SKIN_LINKS } from '../../app/config/constants';
import { useNewFeature } from '../../app/flags/useNewFeature';
import { useGlobalStore } from '../../app/session/useGlobalStore';
import { openLink } from '../../platform/links';
import { STORAGE } from '../../storage/storageKeys';
import { useStoredBoolean } from '../../storage/useStored';
import { FloatingImageButton } from '../../ui/buttons/FloatingImageButton';
import { IMAGES } from '../../ui/pictures/images';
import { PetMealOrganizer } from '../petMeal/PetMealOrganizer';
import { homeStatusRules } from './homeStatusRules';

const SIZE = 55;

/** Shows once how the pet gets dressed. */
export function OutfitGuideButton() {
  const { t } = useTranslation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { isPetSkinAvailable } = useNewFeature().newFeaturesAvailable;
  const [hasBeenSeen = false, setHasBeenSeen] = useStoredBoolean(STORAGE.PET_SKIN_TUTORIAL);
  const { isShow, handlePress } = homeStatusRules.tutorialButton({
    hasPetSkinFeature: isPetSkinAvailable,
    hasBeenSeenTutorial: hasBeenSeen,
    pressHandler() {
      setHasBeenSeen(true);
      openLink(PET_SKIN_LINKS.TUTORIAL[coupleLocale === 'ja' ? 'ja' : 'ko']);
    },
  });
  return (
    <View pointerEvents="box-none" style={styles.row}>
      {isShow && (
        <FloatingImageButton
          source={IMAGES.PET_SKIN_TUTORIAL_ICON}
          size={SIZE}
          aria-label={t('petSkin.browse')}
          onPress={handlePress}
        />
      )}
      <PetMealOrganizer />
    </View>
  );
}

/** On a low screen the row takes no height of its own and rises beside the days, up to the countdown. */
const RISE = 28;

const styles = {
  row: {
    zIndex: 1,
    flexGrow: 1,
    flexBasis: RISE,
    maxHeight: SIZE + 10,
    marginBottom: -RISE,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 12,
  },
} as const;

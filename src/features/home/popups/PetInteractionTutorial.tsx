/*
 * Shows the touch tutorial as a full-page picture with a leave icon above it. The parent controls
 * the visibility, while the picture's language comes from the couple's locale in the global store.
 * Pressing the icon records in storage that the tutorial was seen and then tells the parent to
 * close it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredBoolean } from '#/storage/useStored';
import { SubHeader } from '#/ui/headers/SubHeader';
import { APP_MAX_WIDTH, HEADER_HEIGHT } from '#/ui/layout';
import { PET_INTERACTION_TUTORIAL } from '#/ui/pictures/byLanguage';
import { ICONS } from '#/ui/pictures/icons';
import { PopupModal } from '#/ui/popups/PopupModal';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { isVisible: boolean; onClose: () => void };

/** Says once that the pet likes to be touched. Only its icon closes it. */
export function PetInteractionTutorial({ isVisible, onClose }: Props) {
  const { colors } = usePairloTheme().theme.main;
  const { t } = useTranslation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  // Only the setter is used: this component doesn't look at the stored value, so whoever sets
  // isVisible has to check it to keep the tutorial from coming again.
  const [, setIsExplained] = useStoredBoolean(STORAGE.IS_INTERACTION_TUTORIAL_PRESSED);
  return (
    <PopupModal visible={isVisible} label={t('home.touchPet')} shade="transparent" isWide>
      <View style={styles.page}>
        <Picture source={PET_INTERACTION_TUTORIAL[coupleLocale]} style={styles.picture} />
        <SubHeader
          rightIcon={ICONS.LEAVE}
          rightTintColor={colors.mono100}
          onPressRight={() => {
            // Recorded on the press and not on showing, so a tutorial cut short by the app's end
            // is still unseen. It comes before onClose, so that the flag is set when the parent
            // decides what to show next.
            setIsExplained(true);
            onClose();
          }}
          style={styles.header}
        />
      </View>
    </PopupModal>
  );
}

const styles = {
  page: { flex: 1, width: '100%', maxWidth: APP_MAX_WIDTH, alignSelf: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  header: { marginTop: HEADER_HEIGHT },
} as const;

/*
 * Shows a full-page tutorial picture in a transparent popup, with a header on top whose right icon
 * is the way out. It keeps no state: the parent decides when it shows, picks the language of the
 * picture and must hide it when onPress is called.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { LanguageCode } from '../../../locales/i18n';
import { SubHeader } from '../../../ui/headers/SubHeader';
import { APP_MAX_WIDTH, HEADER_HEIGHT } from '../../../ui/layout';
import { PET_INTERACTION_TUTORIAL } from '../../../ui/pictures/byLanguage';
import { ICONS } from '../../../ui/pictures/icons';
import { PopupModal } from '../../../ui/popups/PopupModal';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { Picture } from '../../../ui/views/Picture';

/**
 * The locale selects the picture alone. The popup's label comes from the translations, which
 * follow the language that i18next is set to, so the two agree only if the parent passes the
 * matching locale.
 */
type Props = { isVisible: boolean; locale: LanguageCode; onPress: () => void };

/** Says once that the pet likes to be touched. Only its icon closes it. */
export function PetInteractionTutorial({ isVisible, locale, onPress }: Props) {
  const { colors } = usePairloTheme().theme.main;
  const { t } = useTranslation();
  return (
    <PopupModal visible={isVisible} label={t('home.touchPet')} shade="transparent">
      <View style={styles.page}>
        <Picture source={PET_INTERACTION_TUTORIAL[locale]} style={styles.picture} />
        <SubHeader
          rightIcon={ICONS.LEAVE}
          rightTintColor={colors.mono100}
          onPressRight={onPress}
          style={styles.header}
        />
      </View>
    </PopupModal>
  );
}

/**
 * The picture is taken out of the layout so that it fills the page and the header starts from the
 * top, drawn over it as the later sibling.
 */
const styles = {
  page: { flex: 1, width: '100%', maxWidth: APP_MAX_WIDTH, alignSelf: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  header: { marginTop: HEADER_HEIGHT },
} as const;

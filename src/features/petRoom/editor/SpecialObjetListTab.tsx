import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { TextButton } from '#/ui/buttons/TextButton';
import { OBJET_DEFAULT_IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { useTabView } from './useTabView';

type Props = { isFocused: boolean; onPress: () => void };

/** Special gifts are earned in the shop. */
export function SpecialObjetListTab({ isFocused, onPress }: Props) {
  const { t } = useTranslation();
  useTabView(1, isFocused);
  return (
    <View style={styles.box}>
      <Picture source={OBJET_DEFAULT_IMAGES.SPECIAL} style={styles.picture} />
      <Typography variant="body2Regular">{t('objet.buySpecialObjetDesc')}</Typography>
      <TextButton
        title={t('objet.buySpecialObjetButton')}
        textVariant="body1Regular"
        onPress={onPress}
      />
      <View style={styles.foot} />
    </View>
  );
}

const styles = {
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 12,
    paddingTop: 10,
  },
  picture: { width: 64, height: 64 },
  // Low screens need it.
  foot: { height: 50, flexShrink: 1 },
} as const;

import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

/** Lies behind the list, in the middle of the screen. */
export function EmptyBox({ picture }: { picture: ImageSourcePropType }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Picture source={picture} style={styles.picture} />
      <Typography variant="body2Bold">{t('sp1301.empty')}</Typography>
    </View>
  );
}

const styles = {
  box: { position: 'absolute', top: 183, left: 0, right: 0, alignItems: 'center', gap: 14 },
  picture: { width: 120, height: 120 },
} as const;

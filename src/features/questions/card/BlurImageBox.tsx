import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

/** The other side of a page on which the partner has already written. */
export function BlurImageBox() {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <Picture source={IMAGES.BLUR_IMAGE} style={[StyleSheet.absoluteFill, styles.picture]} />
      <Picture source={ICONS.LOCK} style={styles.lock} />
      <Typography variant="body2Bold">{t('blurBox.blurDescription')}</Typography>
    </View>
  );
}

const styles = {
  page: { height: 100, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 'auto', height: 'auto' },
  lock: { width: 30, height: 30 },
} as const;

import { useTranslation } from 'react-i18next';
import { ImageBackground } from 'react-native';
import { ICONS } from '../../../ui/pictures/icons';
import { IMAGES } from '../../../ui/pictures/images';
import { Typography } from '../../../ui/text/Typography';
import { Picture } from '../../../ui/views/Picture';

/** The other side of a page on which the partner has already written. */
export function BlurImageBox() {
  const { t } = useTranslation();
  return (
    <ImageBackground source={IMAGES.BLUR_IMAGE} resizeMode="cover" style={styles.page}>
      <Picture source={ICONS.LOCK} style={styles.lock} />
      <Typography variant="body2Bold">{t('blurBox.blurDescription')}</Typography>
    </ImageBackground>
  );
}

const styles = {
  page: { height: 100, alignItems: 'center', justifyContent: 'center' },
  lock: { width: 30, height: 30 },
} as const;

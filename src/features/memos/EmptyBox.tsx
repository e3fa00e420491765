import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

/** Lies behind the list, in the middle of the screen. */
export function EmptyBox({ picture }: { picture: ImageSourcePropType }) {
  const { t } = useTranslation();
  return (
    <View style={[StyleSheet.absoluteFill, styles.box]}>
      <View style={styles.space} />
      <Picture source={picture} style={styles.picture} />
      <Typography variant="body2Bold">{t('sp1301.empty')}</Typography>
    </View>
  );
}

const styles = {
  box: { alignItems: 'center' },
  // Given up on low screens.
  space: { flexBasis: 183, flexShrink: 1 },
  picture: { width: 120, height: 120, marginBottom: 14 },
} as const;

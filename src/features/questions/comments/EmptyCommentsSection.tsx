import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

export function EmptyCommentsSection() {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  return (
    <View style={styles.section}>
      <Picture source={IMAGES.NO_COMMENT} style={styles.picture} />
      <Typography variant="body2Bold" style={{ color: mono400 }}>
        {t('empty.noComment')}
      </Typography>
    </View>
  );
}

const styles = {
  section: { flex: 1, alignItems: 'center', paddingTop: 80, gap: 12 },
  picture: { width: 120, height: 120 },
} as const;

/*
 * Fills the space of an item list that has nothing to show with a centred picture and one line of
 * text. The flag hasUsed only selects that line: true says there are no used items, false that
 * there are no items.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

export function EmptyItemList({ hasUsed }: { hasUsed: boolean }) {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  return (
    <View style={styles.list}>
      <Picture source={IMAGES.EMOTION_NO_ITEM} style={styles.picture} />
      <Typography variant="body2Bold" style={{ color: mono400 }}>
        {t(hasUsed ? 'sp0803.noUsedItem' : 'sp0803.noItem')}
      </Typography>
    </View>
  );
}

/**
 * The const assertion keeps 'center' a literal type; widened to string, the style props would
 * reject it.
 */
const styles = {
  list: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  picture: { width: 120, height: 120 },
} as const;

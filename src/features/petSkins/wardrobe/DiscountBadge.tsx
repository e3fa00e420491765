/*
 * Lays a percentage over a label picture, so 30 is shown as "30%". The caller's style comes after
 * the badge's own and can therefore place or resize it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/petSkins';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { number: number; style?: StyleProp<ViewStyle> };

/** A price tag with what is off, in percent. */
export function DiscountBadge({ number, style }: Props) {
  const { mono100 } = usePairloTheme().theme.main.colors;
  return (
    <View accessible aria-label="discount badge" style={[styles.badge, style]}>
      <Picture source={IMAGES.LABEL_DISCOUNT} style={styles.picture} />
      <Typography variant="number4" style={[styles.text, { color: mono100 }]}>
        {`${number}%`}
      </Typography>
    </View>
  );
}

/**
 * The text is positioned absolutely over the picture, so its offsets belong to the picture's size
 * of 65 and must change along with it.
 */
const styles = {
  badge: { width: 70, height: 70 },
  picture: { width: 65, height: 65 },
  text: { position: 'absolute', top: 26, left: 20, fontSize: 14 },
} as const;

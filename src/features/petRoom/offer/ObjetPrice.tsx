import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { getRelativeSize } from '#/ui/theme/getRelativeSize';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useRelativeSize } from '#/ui/theme/useRelativeSize';
import { Picture } from '#/ui/views/Picture';

type Props = { price: number; discountedPrice?: number };

/** In pebbles. */
export function ObjetPrice({ price, discountedPrice }: Props) {
  const { colors } = usePairloTheme().theme.main;
  const { scale } = useRelativeSize();
  const pebble = getRelativeSize(25, scale);
  const width = { minWidth: getRelativeSize(22, scale) };
  const isLower = discountedPrice !== undefined && discountedPrice < price;
  return (
    <View style={styles.row}>
      <Picture source={IMAGES.PEBBLE} style={{ width: pebble, height: pebble }} />
      <Typography
        variant="number5"
        style={[width, isLower && [styles.former, { color: colors.mono500 }]]}
      >
        {price}
      </Typography>
      {discountedPrice !== undefined && (
        <Typography variant="number5" style={[width, styles.discounted]}>
          {discountedPrice}
        </Typography>
      )}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  former: { textDecorationLine: 'line-through' },
  discounted: { marginLeft: 4 },
} as const;

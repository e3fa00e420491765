import { View } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { Picture } from '#/ui/views/Picture';

type Props = { price: number; discountedPrice?: number };

/** In pebbles. */
export function ObjetPrice({ price, discountedPrice }: Props) {
  const { colors } = usePairloTheme().theme.main;
  const sized = useSized();
  const pebble = sized(25);
  const width = { minWidth: sized(22) };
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

/*
 * Lays out a currency's picture, an X and the amount in a row of fixed size, with the picture
 * chosen by currencyPicture.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { currencyPicture } from './currencyPicture';

type Props = {
  amount: number;
  currencyUsed?: string;
  style?: StyleProp<ViewStyle>;
};

/** A currency, an "X" and how much of it. */
export function MineralOfferInfoBox({ amount, currencyUsed, style }: Props) {
  // From 100 on the row moves 20 to the left, which leaves a third digit more room: 99 stays, 100
  // moves. That style comes last, so it wins over a marginLeft passed in through style.
  return (
    <View style={[styles.row, style, amount >= 100 && styles.wide]}>
      <Picture source={currencyPicture(currencyUsed)} resizeMode="contain" style={styles.picture} />
      <Typography variant="number4" style={styles.times}>
        X
      </Typography>
      <Typography variant="number4" textAlign="left" style={styles.amount}>
        {amount}
      </Typography>
    </View>
  );
}

const styles = {
  row: { width: 100, height: 40, flexDirection: 'row', alignItems: 'center' },
  wide: { marginLeft: -20 },
  picture: { width: 50, height: 50, marginLeft: 3, marginRight: 1 },
  times: { top: 1, marginLeft: 1 },
  amount: {
    flexShrink: 0,
    top: 4,
    marginLeft: 6,
    minWidth: 12,
    height: 50,
    fontSize: 24,
    lineHeight: 45,
  },
} as const;

import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '../text/Typography';
import { useCountingNumber } from './useCountingNumber';

type Props = { amount: number; style?: StyleProp<TextStyle> };

export function CountingNumber({ amount, style }: Props) {
  return (
    <Typography variant="number4" textAlign="left" style={[styles.number, style]}>
      {useCountingNumber(amount)}
    </Typography>
  );
}

const styles = { number: { minWidth: 40, fontVariant: ['tabular-nums'] } } as const;

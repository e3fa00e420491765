import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { useCountingNumber } from './useCountingNumber';

type Props = { amount: number; style?: StyleProp<TextStyle> };

export function CountingNumber({ amount, style }: Props) {
  return (
    <Typography variant="number4" textAlign="left" style={[styles.number, style]}>
      {useCountingNumber(amount)}
    </Typography>
  );
}

const styles = {
  // Never narrower than its digits, or the browser would break them into lines.
  number: { minWidth: 40, flexShrink: 0, fontVariant: ['tabular-nums'] },
} as const;

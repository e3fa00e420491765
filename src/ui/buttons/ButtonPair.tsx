import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from './Button';

type Side = Pick<ButtonProps, 'title' | 'onPress' | 'disabled'>;

type Props = Pick<ButtonProps, 'width' | 'height' | 'textVariant'> & {
  left: Side;
  /** The next step. */
  right: Side;
  style?: StyleProp<ViewStyle>;
};

/** Two ways to go on. */
export function ButtonPair({ left, right, style, ...look }: Props) {
  return (
    <View style={[styles.row, style]}>
      <Button size="medium" variant="outlined" {...look} {...left} />
      <Button size="medium" {...look} {...right} />
    </View>
  );
}

const styles = { row: { flexDirection: 'row', justifyContent: 'center', gap: 16 } } as const;

import { View } from 'react-native';
import { Typography, type TypographyProps } from './Typography';

type Props = Omit<TypographyProps, 'children'> & { children: string };

/** Every line as a text of its own: browsers balance none that has a fixed line break. */
export function TextLines({ children, ...props }: Props) {
  return (
    <View>
      {children.split('\n').map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place in the text
        <Typography key={index} {...props}>
          {line}
        </Typography>
      ))}
    </View>
  );
}

import { type StyleProp, type TextStyle, View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & {
  title?: string;
  textVariant?: TypographyVariant;
  styles?: { text?: StyleProp<TextStyle> };
};

/** An underlined text: the quiet way out below the buttons. */
export function TextButton({ title, textVariant, style, styles: own, ...props }: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <Touchable {...props} activeOpacity={0.6} hitSlop={7} style={[styles.box, style]}>
      <View style={[styles.underline, { borderBottomColor: colors.mono900 }]}>
        <Typography variant={textVariant} style={[styles.label, own?.text]}>
          {title}
        </Typography>
      </View>
    </Touchable>
  );
}

const styles = {
  box: {
    minWidth: 200,
    minHeight: 30,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  underline: { borderBottomWidth: 0.5, paddingHorizontal: 3, paddingBottom: 1 },
  label: { fontSize: 15 },
} as const;

import { Text, type TextProps, type TextStyle } from 'react-native';
import { TEXT_LIMIT_MAX_FONT_SCALE } from '#/ui/layout';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';

export type TypographyProps = TextProps & {
  variant?: TypographyVariant;
  textAlign?: TextStyle['textAlign'];
};

export function Typography({ variant, textAlign = 'center', style, ...props }: TypographyProps) {
  const { theme } = usePairloTheme();
  return (
    <Text
      {...props}
      maxFontSizeMultiplier={TEXT_LIMIT_MAX_FONT_SCALE}
      style={[
        styles.text,
        // Another font may lack the language's letters.
        variant ? theme.fonts[variant] : { fontFamily: theme.fonts.body1Regular.fontFamily },
        // In the browser it would let a single line wrap.
        textAlign === 'center' && props.numberOfLines !== 1 && styles.balanced,
        { textAlign },
        style,
      ]}
    />
  );
}

const styles = {
  text: { includeFontPadding: false },
  // Lines of like length, where the browser can.
  balanced: { textWrap: 'balance' } as TextStyle,
} as const;

import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { TEXT_LIMIT_MAX_FONT_SCALE } from '#/ui/layout';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';

export type TypographyProps = TextProps & {
  variant?: TypographyVariant;
  textAlign?: TextStyle['textAlign'];
  /** Smaller on phones narrower than the design, like the card that it stands on. */
  shrinks?: boolean;
};

const shrink = (style: StyleProp<TextStyle>, scale: number): TextStyle => {
  const { fontSize = 15, lineHeight, letterSpacing = 0 } = StyleSheet.flatten(style) ?? {};
  return {
    fontSize: fontSize * scale,
    lineHeight: lineHeight && lineHeight * scale,
    letterSpacing: letterSpacing * scale,
  };
};

export function Typography({
  variant,
  textAlign = 'center',
  shrinks = false,
  style,
  ...props
}: TypographyProps) {
  const { theme } = usePairloTheme();
  const fonts = shrinks ? theme.designFonts : theme.fonts;
  // Another font may lack the language's letters.
  const font = variant ? fonts[variant] : { fontFamily: fonts.body1Regular.fontFamily };
  return (
    <Text
      {...props}
      maxFontSizeMultiplier={TEXT_LIMIT_MAX_FONT_SCALE}
      style={[
        styles.text,
        font,
        // In the browser it would let a single line wrap, and of several paragraphs balance the first one alone.
        textAlign === 'center' &&
          props.numberOfLines !== 1 &&
          !String(props.children).includes('\n') &&
          styles.balanced,
        { textAlign },
        style,
        shrinks && theme.scale < 1 && shrink([font, style], theme.scale),
      ]}
    />
  );
}

const styles = {
  text: { includeFontPadding: false },
  // Lines of like length, where the browser can.
  balanced: { textWrap: 'balance' } as TextStyle,
} as const;

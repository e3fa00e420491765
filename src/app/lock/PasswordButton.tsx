/*
 * Draws one round key of the pad: a ring stretched behind the title, both in the same theme
 * colour. The title is also the label for screen readers.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = {
  title: string;
  onPress: () => void;
  styles?: { button?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
};

/**
 * The caller's styles come last in each list and so win over the ones below; they are renamed to
 * `own` because `styles` would hide those.
 */
export function PasswordButton({ title, onPress, styles: own }: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <Touchable
      hitSlop={7}
      activeOpacity={0.7}
      aria-label={title}
      onPress={onPress}
      style={[styles.button, own?.button]}
    >
      <Picture
        source={IMAGES.CIRCLE_OUTLINED}
        resizeMode="stretch"
        tintColor={colors.button500}
        style={[StyleSheet.absoluteFill, styles.ring]}
      />
      <Typography style={[styles.text, { color: colors.button500 }, own?.text]}>{title}</Typography>
    </Touchable>
  );
}

/**
 * With a hitSlop of 7 a key takes presses over 70 + 2 × 7 = 84, which leaves 10 between rows of
 * 94.
 */
const styles = {
  button: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
  ring: { width: '100%', height: '100%' },
  // The font stands high in its line.
  text: { fontFamily: 'MarkMyWords', fontSize: 24, lineHeight: 45, top: 4 },
} as const;

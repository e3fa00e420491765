import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Spinner } from '#/ui/loading/Spinner';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { useSized } from '#/ui/theme/useSized';
import { ButtonFace } from './ButtonFace';
import { Touchable } from './Touchable';

const SIZES = {
  large: { width: 270, ratio: 5 / 27, outlined: IMAGES.BUTTON_OUTLINED_LARGE },
  medium: { width: 160, ratio: 5 / 16, outlined: IMAGES.BUTTON_OUTLINED_MEDIUM },
};

export type ButtonProps = {
  title?: string;
  onPress?: () => void;
  size?: 'large' | 'medium';
  variant?: 'primary' | 'outlined';
  width?: number;
  height?: number;
  disabled?: boolean;
  /** A spinner in place of the label; presses still arrive unless it is disabled as well. */
  isLoading?: boolean;
  tintColor?: string;
  textVariant?: TypographyVariant;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  styles?: { text?: StyleProp<TextStyle> };
};

export function Button({
  title,
  onPress,
  size = 'large',
  variant = 'primary',
  width = SIZES[size].width,
  height,
  disabled = false,
  isLoading = false,
  tintColor,
  textVariant = 'body2Bold',
  activeOpacity = 0.8,
  style,
  styles: own,
}: ButtonProps) {
  const { colors } = usePairloTheme().theme.main;
  const sized = useSized();
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      activeOpacity={activeOpacity}
      hitSlop={7}
      aria-label={title}
      aria-busy={isLoading}
    >
      <ButtonFace
        source={variant === 'outlined' ? SIZES[size].outlined : IMAGES.BUTTON}
        tintColor={disabled ? colors.mono300 : (tintColor ?? colors.button500)}
        style={[
          {
            width: sized(width),
            height: sized(height ?? width * SIZES[size].ratio),
          },
          style,
        ]}
      >
        {isLoading ? (
          <Spinner color={colors.mono800} />
        ) : (
          <Typography
            variant={textVariant}
            style={[styles.label, { color: disabled ? colors.mono500 : colors.mono800 }, own?.text]}
          >
            {title}
          </Typography>
        )}
      </ButtonFace>
    </Touchable>
  );
}

const styles = { label: { flex: 1 } } as const;

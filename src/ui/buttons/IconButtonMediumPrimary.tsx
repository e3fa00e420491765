import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Spinner } from '#/ui/loading/Spinner';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Picture } from '#/ui/views/Picture';
import { ButtonFace } from './ButtonFace';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & {
  title?: string;
  isLoading?: boolean;
  iconProps?: { source?: ImageSourcePropType; size?: number; tintColor?: string };
  textVariants?: TypographyVariant;
  textStyle?: StyleProp<TextStyle>;
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The filled button with an icon before its label. */
export function IconButtonMediumPrimary({
  title = 'MainButton',
  disabled = false,
  isLoading = false,
  iconProps: { source, size = 30, tintColor } = {},
  textVariants = 'body1Bold',
  textStyle,
  width,
  containerStyle,
  ...props
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <Touchable disabled={disabled} hitSlop={7} aria-label={title} aria-busy={isLoading} {...props}>
      <ButtonFace
        source={IMAGES.BUTTON}
        tintColor={disabled ? colors.mono300 : colors.button500}
        style={[{ minHeight: 50, width }, containerStyle]}
      >
        {isLoading ? (
          <Spinner color={colors.mono800} />
        ) : (
          <>
            <Picture
              source={source}
              tintColor={tintColor}
              resizeMode="contain"
              style={{ width: size, height: size, marginLeft: 18, marginRight: 14 }}
            />
            <Typography
              variant={textVariants}
              textAlign="left"
              style={[{ flex: 1, color: disabled ? colors.mono500 : colors.mono800 }, textStyle]}
            >
              {title}
            </Typography>
          </>
        )}
      </ButtonFace>
    </Touchable>
  );
}

import {
  type ColorValue,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  View,
} from 'react-native';
import { Typography } from '#/ui/text/Typography';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Picture } from '#/ui/views/Picture';

type Props = Omit<PressableProps, 'children' | 'style'> & {
  title: string;
  source: ImageSourcePropType;
  iconSize?: number;
  iconTintColor?: string;
  textVariant?: TypographyVariant;
  underlayColor?: ColorValue;
  width?: number | `${number}%`;
  height?: number;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  textColor?: ColorValue;
  styles?: { icon?: StyleProp<ImageStyle>; text?: StyleProp<TextStyle> };
};

/** A wide button with its title in the middle, wherever the icon stands. */
export function IconTextButton({
  title,
  source,
  iconSize = 30,
  iconTintColor,
  textVariant = 'body1Regular',
  underlayColor = '#8700ff',
  width,
  height = 52,
  backgroundColor = '#ffffff',
  borderColor = 'transparent',
  textColor = '#000000',
  styles: own,
  ...props
}: Props) {
  return (
    <Pressable
      role="button"
      aria-label={title}
      {...props}
      style={({ pressed }) => [
        styles.button,
        { width, height, borderColor, backgroundColor: pressed ? underlayColor : backgroundColor },
      ]}
    >
      <View style={styles.side}>
        <View style={styles.beforeIcon} />
        <Picture
          source={source}
          tintColor={iconTintColor}
          resizeMode="contain"
          style={[styles.icon, { width: iconSize, height: iconSize }, own?.icon]}
        />
      </View>
      <Typography variant={textVariant} style={[own?.text, { color: textColor }]}>
        {title}
      </Typography>
      <View style={styles.side} />
    </Pressable>
  );
}

const styles = {
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
  },
  side: { flex: 1, flexDirection: 'row' },
  // Narrow screens move the icon out of the title's way.
  beforeIcon: { width: 36, flexShrink: 1 },
  icon: { marginRight: 6 },
} as const;

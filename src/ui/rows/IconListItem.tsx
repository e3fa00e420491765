/*
 * Draws one pressable row: a picture, a title with an optional text below it, an optional label,
 * and a chevron or another picture at the right end. It holds no state of its own; looks and
 * behaviour come from props and the theme. `disabled` goes to the touchable and also takes the
 * right-hand picture away, for which a narrower blank stands in.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { ICONS } from '#/ui/pictures/icons';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { Picture } from '#/ui/views/Picture';

type Props = {
  title: string;
  /**
   * An empty string draws nothing here, whereas an empty `rightLabel` still takes its place in the
   * row, as that one is only compared with undefined.
   */
  desc?: string;
  rightLabel?: string;
  /** The right one stands in place of the chevron. */
  icon: { left: ImageSourcePropType; right?: ImageSourcePropType };
  /**
   * Colours the left picture alone; the right one gets the theme's `mono500`.
   */
  tintColor?: string;
  /**
   * Side of the square that the left picture is fitted into. `styles.icon` comes later in the
   * style list and can override it.
   */
  iconSize?: number;
  onPress?: () => void;
  titleVariant?: TypographyVariant;
  descVariant?: TypographyVariant;
  style?: StyleProp<ViewStyle>;
  styles?: {
    icon?: StyleProp<ImageStyle>;
    title?: StyleProp<TextStyle>;
    desc?: StyleProp<TextStyle>;
    chevron?: StyleProp<ImageStyle>;
  };
  disabled?: boolean;
};

/** A row with a picture before its text. */
export function IconListItem({
  title,
  desc,
  rightLabel,
  icon,
  tintColor,
  iconSize = 30,
  onPress,
  titleVariant = 'body1Bold',
  descVariant = 'body2Regular',
  style,
  styles: own,
  disabled = false,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <Touchable onPress={onPress} disabled={disabled} style={[styles.row, style]}>
      <Picture
        source={icon.left}
        tintColor={tintColor}
        resizeMode="contain"
        style={[{ width: iconSize, height: iconSize }, own?.icon]}
      />
      <View style={styles.texts}>
        <Typography
          variant={titleVariant}
          textAlign="left"
          numberOfLines={2}
          style={[styles.title, own?.title]}
        >
          {title}
        </Typography>
        {desc ? (
          <Typography variant={descVariant} textAlign="left" style={own?.desc}>
            {desc}
          </Typography>
        ) : null}
      </View>
      {rightLabel !== undefined && (
        <Typography variant="body1Bold" textAlign="right">
          {rightLabel}
        </Typography>
      )}
      {disabled ? (
        <View style={styles.blank} />
      ) : (
        <Picture
          source={icon.right ?? ICONS.CHEVRON}
          tintColor={colors.mono500}
          style={[styles.chevron, own?.chevron]}
        />
      )}
    </Touchable>
  );
}

/**
 * Without the chevron a blank of 13 stands where 26 were, so a right label moves 13 towards the
 * edge but doesn't touch it.
 */
const styles = {
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flex: 1, marginLeft: 6 },
  title: { fontSize: 15 },
  blank: { width: 13 },
  chevron: { width: 26, height: 26 },
} as const;

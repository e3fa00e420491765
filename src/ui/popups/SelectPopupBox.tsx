/*
 * Builds a PopupCard with a title, an optional picture, a text and two buttons side by side. An
 * icon switches the right button from Button to IconButtonMediumPrimary, and changes the widths
 * and the space above the row with it. Presses go straight to the parent's handlers, and the
 * parent decides when the card goes.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { IconButtonMediumPrimary } from '#/ui/buttons/IconButtonMediumPrimary';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { PopupCard } from './PopupCard';

type Props = {
  title?: string;
  /**
   * Without it no room is kept for a picture.
   */
  source?: ImageSourcePropType;
  description?: string;
  /**
   * No translated label steps in here: left out, the title is an empty string.
   */
  leftButtonTitle?: string;
  onPressLeft?: () => void;
  rightButtonTitle?: string;
  onPressRight?: () => void;
  /** Stands before the right button's label. */
  icon?: ImageSourcePropType;
  /** Shows on a button with an icon only. */
  isLoading?: boolean;
  /** Holds for the right button alone. */
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Each is laid over the matching style below and wins where both set the same thing.
   */
  styles?: { title?: StyleProp<TextStyle>; image?: StyleProp<ImageStyle> };
};

/** A card with two ways to go on. */
export function SelectPopupBox({
  title = '',
  source,
  description = '',
  leftButtonTitle = '',
  onPressLeft,
  rightButtonTitle = '',
  onPressRight,
  icon,
  isLoading = false,
  isDisabled = false,
  style,
  styles: own,
}: Props) {
  // With an icon the row takes 150 + 10 + 150 = 310; without one it takes 140 + 10 + 140 = 290.
  // Change the widths in pairs, or the two buttons stop matching.
  return (
    <PopupCard style={style}>
      <Typography variant="title3Bold" style={[styles.title, own?.title]}>
        {title}
      </Typography>
      {source && (
        <Picture source={source} resizeMode="contain" style={[styles.picture, own?.image]} />
      )}
      <Typography variant="body2Regular">{description}</Typography>
      <View style={[styles.buttons, { marginTop: icon ? 10 : 30 }]}>
        <Button
          size="medium"
          variant="outlined"
          width={icon ? 150 : 140}
          title={leftButtonTitle}
          onPress={onPressLeft}
        />
        {icon ? (
          <IconButtonMediumPrimary
            width={150}
            textVariants="body2Bold"
            iconProps={{ source: icon }}
            title={rightButtonTitle}
            onPress={onPressRight}
            isLoading={isLoading}
            disabled={isDisabled}
          />
        ) : (
          <Button
            size="medium"
            width={140}
            title={rightButtonTitle}
            onPress={onPressRight}
            disabled={isDisabled}
          />
        )}
      </View>
    </PopupCard>
  );
}

/**
 * The row's marginTop is set where it is drawn, as it depends on the icon: 10 with one, 30
 * without.
 */
const styles = {
  title: { marginBottom: 10 },
  picture: { width: 340, height: 220 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
} as const;

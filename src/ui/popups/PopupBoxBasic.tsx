/*
 * Puts a title, a description and a pair of buttons in a PopupCard, and hands presses straight to
 * the parent, which also decides when the card goes. Button labels the parent leaves out come from
 * the translations.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { TextLines } from '#/ui/text/TextLines';
import { Typography } from '#/ui/text/Typography';
import { PopupCard } from './PopupCard';

type Props = {
  title?: string;
  description?: string;
  /**
   * Missing or empty, it becomes the confirm label; the right one becomes the link label in the
   * same way.
   */
  leftButtonTitle?: string;
  onPressLeft?: () => void;
  rightButtonText?: string;
  onPressRight?: () => void;
  /**
   * The left button has no such switch.
   */
  disabledRightButton?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the title's own style, so a marginBottom given here replaces the 10.
   */
  styles?: { title?: StyleProp<TextStyle> };
};

/** A card with two buttons that are labelled already. */
export function PopupBoxBasic({
  title,
  description = '',
  leftButtonTitle,
  onPressLeft,
  rightButtonText,
  onPressRight,
  disabledRightButton,
  style,
  styles: own,
}: Props) {
  const { t } = useTranslation();
  return (
    <PopupCard style={style}>
      <Typography variant="title3Bold" style={[styles.title, own?.title]}>
        {title}
      </Typography>
      <View style={styles.description}>
        <TextLines variant="body2Regular">{description}</TextLines>
      </View>
      <ButtonPair
        width={140}
        left={{ title: leftButtonTitle || t('common.confirm'), onPress: onPressLeft }}
        right={{
          title: rightButtonText || t('common.link'),
          onPress: onPressRight,
          disabled: disabledRightButton,
        }}
      />
    </PopupCard>
  );
}

const styles = {
  title: { marginBottom: 10 },
  description: { marginBottom: 30 },
} as const;

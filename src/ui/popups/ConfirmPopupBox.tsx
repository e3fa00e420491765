/*
 * Shows a title, a text and one button in a PopupCard, and leaves closing to the handler the
 * parent passes in.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Typography } from '#/ui/text/Typography';
import { PopupCard } from './PopupCard';

type Props = {
  title?: string;
  description?: string;
  /**
   * An empty string also falls back to the translated confirm label, as the check is ||.
   */
  buttonText?: string;
  onPressConfirm?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: { title?: StyleProp<TextStyle> };
};

/** A card with a title, a text and one button. */
export function ConfirmPopupBox({
  title,
  description,
  buttonText,
  onPressConfirm,
  style,
  styles: own,
}: Props) {
  const { t } = useTranslation();
  return (
    <PopupCard style={[styles.card, style]}>
      <Typography variant="title3Bold" style={own?.title}>
        {title}
      </Typography>
      <Typography variant="body2Regular">{description}</Typography>
      <Button title={buttonText || t('common.confirm')} onPress={onPressConfirm} />
    </PopupCard>
  );
}

/**
 * The gap spaces title, text and button, so none of them needs a margin.
 */
const styles = { card: { justifyContent: 'space-between', gap: 20 } } as const;

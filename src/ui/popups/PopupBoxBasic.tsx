import { useTranslation } from 'react-i18next';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { Typography } from '../text/Typography';
import { PopupCard } from './PopupCard';

type Props = {
  title?: string;
  description?: string;
  leftButtonTitle?: string;
  onPressLeft?: () => void;
  rightButtonText?: string;
  onPressRight?: () => void;
  disabledRightButton?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: { title?: StyleProp<TextStyle> };
};

/** A card with two buttons that are labelled already. */
export function PopupBoxBasic({
  title,
  description,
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
      <Typography variant="body2Regular" style={styles.description}>
        {description}
      </Typography>
      <View style={styles.buttons}>
        <Button
          size="medium"
          variant="outlined"
          width={140}
          title={leftButtonTitle || t('common.confirm')}
          onPress={onPressLeft}
        />
        <Button
          size="medium"
          width={140}
          title={rightButtonText || t('common.link')}
          onPress={onPressRight}
          disabled={disabledRightButton}
        />
      </View>
    </PopupCard>
  );
}

const styles = {
  title: { marginBottom: 10 },
  description: { marginBottom: 30 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
} as const;

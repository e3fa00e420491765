import { useTranslation } from 'react-i18next';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { IMAGES } from '#/ui/pictures/images';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = {
  isVisible: boolean;
  onBack: () => void;
  onPressLeft: () => void;
  onPressRight: () => void;
};

/** Says where the gift is now. */
export function OperationEventItemPopup({ isVisible, onBack, onPressLeft, onPressRight }: Props) {
  const { t } = useTranslation();
  const title = t('broadItem.popupTitle');
  return (
    <PopupModal visible={isVisible} label={title} onBack={onBack}>
      <PopupCard>
        <Picture source={IMAGES.GIFT} resizeMode="contain" style={styles.picture} />
        <Typography variant="title3Bold" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="body2Regular">{t('broadItem.popupDesc')}</Typography>
        <ButtonPair
          width={140}
          left={{ title: t('common.close'), onPress: onPressLeft }}
          right={{ title: t('broadItem.popupRightButton'), onPress: onPressRight }}
          style={styles.buttons}
        />
      </PopupCard>
    </PopupModal>
  );
}

const styles = {
  picture: { width: 115, height: 105 },
  title: { marginBottom: 10 },
  buttons: { gap: 10, marginTop: 30 },
} as const;

/*
 * Lays a banner, a question and two buttons in a popup card. The buttons do no more than call
 * back, so the parent owns the visibility and has to turn it off itself on either answer.
 */
import { AdmobBanner } from '#/app/ads/AdmobBanner';
import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupView } from '#/ui/popups/PopupView';
import { Typography } from '#/ui/text/Typography';

/**
 * Chosen once, when the module loads: internal test builds ask for the test banner and the others
 * for the one made for leaving the app.
 */
const UNIT = IS_INTERNAL_TEST ? ADMOB_ID.TEST_BANNER_ID : ADMOB_ID.APP_EXIT_BANNER_ID;

type Props = {
  title: string;
  cancelText: string;
  confirmText: string;
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
};

/** A question with an ad above it. */
export function AdModal({ title, cancelText, confirmText, isVisible, onCancel, onConfirm }: Props) {
  return (
    <PopupView visible={isVisible} label={title}>
      <PopupCard style={styles.card}>
        <AdmobBanner bannerId={UNIT} size="mediumRectangle" />
        <Typography variant="body2Regular">{title}</Typography>
        <ButtonPair
          width={135}
          left={{ title: cancelText, onPress: onCancel }}
          right={{ title: confirmText, onPress: onConfirm }}
        />
      </PopupCard>
    </PopupView>
  );
}

/**
 * Without side padding the banner gets the card's full width.
 */
const styles = { card: { gap: 20, paddingHorizontal: 0 } } as const;

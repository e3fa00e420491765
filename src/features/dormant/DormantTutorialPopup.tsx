/*
 * Shows a titled picture with an explanation and a confirm button. It keeps no state: the caller
 * decides through isVisible when it shows, and has to turn that off itself once onPress reports
 * the confirmation.
 */
import { useTranslation } from 'react-i18next';
import { DORMANT_IMAGES } from '#/ui/pictures/dormant';
import { ConfirmImagePopupBox } from '#/ui/popups/ConfirmImagePopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';

type Props = { isVisible: boolean; onPress: () => void };

/** Tells once why there is a stone in the pet's place. */
export function DormantTutorialPopup({ isVisible, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <PopupModal visible={isVisible} label={t('dormant.tutorialTitle')}>
      <ConfirmImagePopupBox
        title={t('dormant.tutorialTitle')}
        source={DORMANT_IMAGES.TUTORIAL}
        description={t('dormant.tutorialDescription')}
        onPressConfirm={onPress}
      />
    </PopupModal>
  );
}

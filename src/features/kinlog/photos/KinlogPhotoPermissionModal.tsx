/*
 * Draws a popup with a close button and a settings button. It keeps no state: the caller decides
 * when it is visible and what the buttons do.
 */
import { useTranslation } from 'react-i18next';
import { PopupBoxBasic } from '#/ui/popups/PopupBoxBasic';
import { PopupModal } from '#/ui/popups/PopupModal';

/**
 * Neither button hides the popup by itself, so both handlers have to see to `isVisible`.
 */
type Props = { isVisible: boolean; onPressLeft: () => void; onPressRight: () => void };

/** Says that the phone doesn't let the app use its photos. */
export function KinlogPhotoPermissionModal({ isVisible, onPressLeft, onPressRight }: Props) {
  const { t } = useTranslation();
  const title = t('kinlog.needsAccessPhotoLibraryTitle');
  // `onBack` gets the handler of the left button, so going back counts as closing.
  return (
    <PopupModal visible={isVisible} label={title} onBack={onPressLeft}>
      <PopupBoxBasic
        title={title}
        description={t('kinlog.needsAccessPhotoLibraryBody')}
        leftButtonTitle={t('common.close')}
        onPressLeft={onPressLeft}
        rightButtonText={t('common.setting')}
        onPressRight={onPressRight}
      />
    </PopupModal>
  );
}

import { useTranslation } from 'react-i18next';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { PopupModal } from '#/ui/popups/PopupModal';

/** Takes every touch while money or rubies change hands. */
export function WaitingModal({ visible }: { visible: boolean }) {
  const { t } = useTranslation();
  return (
    <PopupModal visible={visible} label={t('reward.newsLoading')}>
      <LoadingAnimation />
    </PopupModal>
  );
}

import { useTranslation } from 'react-i18next';
import { WELCOME_PEBBLES } from '#/rules';
import { MineralConfirmPopupBox } from '#/ui/currency/MineralConfirmPopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { useWelcomePebbles } from './useWelcomePebbles';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  couple: { id: string; pebble: number };
  refetch: () => void;
};

/** The pebbles that greet a new couple. */
export function WelcomePebbles({ isVisible, onClose, couple, refetch }: Props) {
  const { t } = useTranslation();
  const takePebbles = useWelcomePebbles(couple, refetch);
  return (
    <PopupModal visible={isVisible} label={t('welcome.welcomePopupTitle')}>
      <MineralConfirmPopupBox
        amount={WELCOME_PEBBLES}
        title={t('welcome.welcomePopupTitle')}
        description={t('welcome.welcomePopupText')}
        onPressConfirm={takePebbles}
        onEndAnimation={onClose}
      />
    </PopupModal>
  );
}

/*
 * Shows a modal whose confirm button asks the server for the pebbles. Two paths leave it and don't
 * wait for each other: the end of the box's animation calls onClose, while the server's success
 * calls refetch through the hook. Closing therefore says nothing about whether the request has
 * succeeded.
 */
import { useTranslation } from 'react-i18next';
import { WELCOME_PEBBLES } from '#/rules';
import { MineralConfirmPopupBox } from '#/ui/currency/MineralConfirmPopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { useWelcomePebbles } from './useWelcomePebbles';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  refetch: () => void;
};

/** The pebbles that greet a new couple. */
export function WelcomePebbles({ isVisible, onClose, refetch }: Props) {
  const { t } = useTranslation();
  const takePebbles = useWelcomePebbles(refetch);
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

/*
 * Holds the two popups about pebbles that the home page can open. The parent owns which one is
 * open and passes its name; closing goes back to it through onClose, and refetch lets it load the
 * new balance after a reward.
 */
import { useTranslation } from 'react-i18next';
import { MineralConfirmPopupBox } from '../../ui/currency/MineralConfirmPopupBox';
import { POPUP_MARGIN_VALUE } from '../../ui/layout';
import { PopupModal } from '../../ui/popups/PopupModal';
import { RewardAdPortalOrganizer } from '../rewards/RewardAdPortalOrganizer';
import { useWelcomePebbles, WELCOME_PEBBLES } from './useWelcomePebbles';

/** What the text below the pet can open. */
export type HomePopup = 'welcomePebbles' | 'dailyPebbles';

type Props = {
  /**
   * A single name rather than two flags, so the two popups cannot be open together; undefined
   * shows neither.
   */
  open?: HomePopup;
  onClose: () => void;
  couple: { id: string; pebble: number };
  refetch: () => void;
};

export function HomePopups({ open, onClose, couple, refetch }: Props) {
  const { t } = useTranslation();
  // Confirming only takes the pebbles; the popup stays until its animation ends and calls onClose.
  const takeWelcomePebbles = useWelcomePebbles(couple, refetch);
  return (
    <>
      <PopupModal
        visible={open === 'welcomePebbles'}
        label={t('welcome.welcomePopupTitle')}
        style={styles.popup}
      >
        <MineralConfirmPopupBox
          amount={WELCOME_PEBBLES}
          title={t('welcome.welcomePopupTitle')}
          description={t('welcome.welcomePopupText')}
          onPressConfirm={takeWelcomePebbles}
          onEndAnimation={onClose}
        />
      </PopupModal>
      <RewardAdPortalOrganizer
        isOpen={open === 'dailyPebbles'}
        onEndGetRewardProcess={() => {
          onClose();
          refetch();
        }}
      />
    </>
  );
}

const styles = { popup: { paddingHorizontal: POPUP_MARGIN_VALUE } } as const;

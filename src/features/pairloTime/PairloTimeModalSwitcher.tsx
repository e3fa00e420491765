/*
 * Turns a notice type into the picture and the texts of one PairloTimeModal, and passes isOpen and
 * onClose through untouched.
 */
import { useTranslation } from 'react-i18next';
import { SPRITE_PAIRLO_TIME_IMAGES } from '#/ui/pictures/sprites';
import { PairloTimeModal } from './PairloTimeModal';

export type NoticeType = 'initialize' | 'change' | 'caution';

type Props = { type: NoticeType; isOpen: boolean; onClose: () => void };

export function PairloTimeModalSwitcher({ type, ...modal }: Props) {
  const { t } = useTranslation();
  // Needs an entry for each NoticeType, or the lookup below does not compile. A notice without
  // spriteInfo, such as 'caution', is shown without a picture.
  const notices = {
    initialize: {
      spriteInfo: SPRITE_PAIRLO_TIME_IMAGES.MESSAGE,
      title: t('pairloTime.initialPopupTitle'),
      content: t('pairloTime.initialPopupText'),
    },
    change: {
      spriteInfo: SPRITE_PAIRLO_TIME_IMAGES.MESSAGE,
      title: t('sp0307.ticketModeConfirm'),
      content: t('sp0307.ticketModeInitPopup'),
    },
    caution: {
      title: t('pairloTime.tutorialPopupTitle'),
      content: t('pairloTime.tutorialPopupText'),
    },
  };
  return <PairloTimeModal {...modal} {...notices[type]} />;
}

import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PopupModal } from '#/ui/popups/PopupModal';
import { MineralConfirmPopupBox, type MineralConfirmPopupBoxProps } from './MineralConfirmPopupBox';

export type MineralConfirmModalHandle = { open: () => void; close: () => void };

type Props = Omit<MineralConfirmPopupBoxProps, 'onEndAnimation'> & {
  ref?: Ref<MineralConfirmModalHandle>;
};

/** Grants pebbles or rubies above the page; it closes by itself when they have landed. */
export function MineralConfirmModal({ ref, ...card }: Props) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const [opening, setOpening] = useState(0);
  const close = () => setIsVisible(false);
  const open = () => {
    setOpening((count) => count + 1);
    setIsVisible(true);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  return (
    <PopupModal visible={isVisible} label={card.title || t('sp0316.title')}>
      {/* The next one can open while the last one still fades out. */}
      <MineralConfirmPopupBox key={opening} {...card} onEndAnimation={close} />
    </PopupModal>
  );
}

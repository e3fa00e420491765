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
  const close = () => setIsVisible(false);
  useImperativeHandle(ref, () => ({ open: () => setIsVisible(true), close }));

  return (
    <PopupModal visible={isVisible} label={card.title || t('sp0316.title')}>
      <MineralConfirmPopupBox {...card} onEndAnimation={close} />
    </PopupModal>
  );
}

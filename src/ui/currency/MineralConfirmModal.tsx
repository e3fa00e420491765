import { type Ref, useImperativeHandle, useState } from 'react';
import { type ModalProps, View } from 'react-native';
import { useDimensions } from '../hooks/useDimensions';
import { POPUP_MARGIN_VALUE } from '../layout';
import { ShadedModal } from '../popups/ShadedModal';
import { MineralConfirmPopupBox, type MineralConfirmPopupBoxProps } from './MineralConfirmPopupBox';

export type MineralConfirmModalHandle = { open: () => void; close: () => void };

type Props = Omit<MineralConfirmPopupBoxProps, 'onEndAnimation'> & {
  ref?: Ref<MineralConfirmModalHandle>;
  modalProps?: ModalProps;
};

/** Grants pebbles or rubies above the page; it closes by itself when they have landed. */
export function MineralConfirmModal({ ref, modalProps, ...card }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const { width } = useDimensions();
  const close = () => setIsVisible(false);
  useImperativeHandle(ref, () => ({ open: () => setIsVisible(true), close }));

  return (
    <ShadedModal visible={isVisible} {...modalProps}>
      <View style={{ width: width - 2 * POPUP_MARGIN_VALUE }}>
        <MineralConfirmPopupBox {...card} onEndAnimation={close} />
      </View>
    </ShadedModal>
  );
}

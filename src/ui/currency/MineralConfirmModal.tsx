import { type Ref, useImperativeHandle, useState } from 'react';
import { Modal, type ModalProps, View } from 'react-native';
import { POPUP_MARGIN_VALUE } from '../../app/config/constants';
import { useDimensions } from '../../app/hooks/useDimensions';
import { useBack } from '../../platform/backButton';
import { usePairloTheme } from '../theme/PairloThemeProvider';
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
  const { colors } = usePairloTheme().theme.main;
  const close = () => setIsVisible(false);
  // "Back" would else leave the page beneath.
  useBack(isVisible, () => {});
  useImperativeHandle(ref, () => ({ open: () => setIsVisible(true), close }));

  return (
    <Modal visible={isVisible} transparent animationType="fade" {...modalProps}>
      <View style={[styles.backdrop, { backgroundColor: colors.shade }]}>
        <View style={{ width: width - 2 * POPUP_MARGIN_VALUE }}>
          <MineralConfirmPopupBox {...card} onEndAnimation={close} />
        </View>
      </View>
    </Modal>
  );
}

const styles = {
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
} as const;

import { Modal, type ModalProps, View } from 'react-native';
import { useBack } from '../../platform/backButton';
import { usePairloTheme } from '../theme/PairloThemeProvider';

type Props = Omit<ModalProps, 'onRequestClose'> & { visible: boolean; onBack?: () => void };

/** Fades in above the whole app, its content in the middle. Unless told otherwise, "back" doesn't close it. */
export function ShadedModal({ visible, onBack = () => {}, style, children, ...props }: Props) {
  const { colors } = usePairloTheme().theme.main;
  useBack(visible, onBack);
  return (
    <Modal visible={visible} transparent animationType="fade" onRequestClose={onBack} {...props}>
      <View style={[styles.screen, { backgroundColor: colors.shade }, style]}>{children}</View>
    </Modal>
  );
}

const styles = {
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
} as const;

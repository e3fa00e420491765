import { ActivityIndicator, Modal, type ModalProps, View } from 'react-native';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';

/** Holds the whole window while something runs that can't be taken back. */
export function LoadingIndicator(props: ModalProps) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <Modal transparent {...props}>
      <View style={styles.layer}>
        <View style={[styles.shade, { backgroundColor: colors.mono100 }]} />
        <ActivityIndicator size="large" color={colors.mono800} />
      </View>
    </Modal>
  );
}

const styles = {
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: { position: 'absolute', inset: 0, opacity: 0.5 },
} as const;

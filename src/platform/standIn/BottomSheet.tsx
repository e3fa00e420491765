import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBack } from '#/platform/backButton';
import { TopModal } from '../TopModal';
import { PHONE } from './look';

type Props = { label: string; onClose: () => void; children: ReactNode };

export function BottomSheet({ label, onClose, children }: Props) {
  useBack(true, onClose);
  return (
    <TopModal visible transparent animationType="slide" aria-label={label} onRequestClose={onClose}>
      <View style={styles.page}>
        <View style={styles.sheet}>{children}</View>
      </View>
    </TopModal>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: PHONE.shade,
  },
  sheet: {
    width: '100%',
    maxWidth: 430,
    maxHeight: '90%',
    gap: 14,
    padding: 20,
    paddingBottom: 32,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: PHONE.paper,
  },
});

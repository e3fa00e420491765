import type { ReactNode } from 'react';
import { Modal } from 'react-native';

/** Draws its children above the whole app instead of in their place. Mount it only while it has something to show. */
export function Overlay({ children }: { children: ReactNode }) {
  return (
    <Modal transparent statusBarTranslucent animationType="none">
      {children}
    </Modal>
  );
}

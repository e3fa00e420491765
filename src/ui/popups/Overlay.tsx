import type { ReactNode } from 'react';
import { Modal } from 'react-native';

/** Draws its children above the whole app instead of in their place. */
export function Overlay({ children }: { children: ReactNode }) {
  return (
    <Modal transparent statusBarTranslucent animationType="none">
      {children}
    </Modal>
  );
}

import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type OverlayProps = {
  /** While it is open, Android tells of its back button only here. */
  onBack?: () => void;
  children: ReactNode;
};

/** Draws its children above the whole app instead of in their place. Mount it only while it has something to show. */
export function Overlay({ onBack, children }: OverlayProps) {
  return (
    <Modal transparent statusBarTranslucent animationType="none" onRequestClose={onBack}>
      {children}
    </Modal>
  );
}

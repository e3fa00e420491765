import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type FocusKeeperProps = {
  label: string;
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Keeps screen readers inside a popup. */
export function FocusKeeper({ label, onEscape, ...props }: FocusKeeperProps) {
  return (
    <View aria-label={label} accessibilityViewIsModal onAccessibilityEscape={onEscape} {...props} />
  );
}

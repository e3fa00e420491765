import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type FocusKeeperProps = {
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Keeps screen readers inside a popup. */
export function FocusKeeper({ onEscape, ...props }: FocusKeeperProps) {
  return <View accessibilityViewIsModal onAccessibilityEscape={onEscape} {...props} />;
}

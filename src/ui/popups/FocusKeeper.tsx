/*
 * Wraps popup content in a modal accessibility view, passes the escape gesture on to onEscape and
 * puts the early-press guard on the same view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useNoEarlyPress } from '#/platform/earlyPress';

export type FocusKeeperProps = {
  label: string;
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Keeps screen readers inside a popup. */
export function FocusKeeper({ label, onEscape, ...props }: FocusKeeperProps) {
  // Spread before the remaining props, which therefore win over it.
  const guard = useNoEarlyPress();
  return (
    <View
      aria-label={label}
      accessibilityViewIsModal
      onAccessibilityEscape={onEscape}
      {...guard}
      {...props}
    />
  );
}

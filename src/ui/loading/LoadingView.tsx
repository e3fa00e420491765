/*
 * Covers its parent with a shaded layer that centres the caller's loading component, or
 * LoadingAnimation if there is none.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { LoadingAnimation } from './LoadingAnimation';

type Props = {
  visible?: boolean;
  renderLoadingComponent?: () => ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** Dims its parent while something is on its way, and takes every touch. */
export function LoadingView({ visible = false, renderLoadingComponent, style }: Props) {
  const { colors } = usePairloTheme().theme.main;
  // Unmounts the whole layer, so nothing animates or blocks touches while hidden.
  if (!visible) return null;
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.overlay, { backgroundColor: colors.shade }, style]}
    >
      {renderLoadingComponent?.() ?? <LoadingAnimation />}
    </View>
  );
}

/**
 * The zIndex lifts the layer above siblings that come later.
 */
const styles = {
  overlay: { alignItems: 'center', justifyContent: 'center', zIndex: 100 },
} as const;

import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useBack } from '#/platform/backButton';
import { FocusKeeper } from '#/ui/popups/FocusKeeper';
import { useOpening } from '#/ui/popups/useOpening';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

const SLIDE_MS = 220;

type Props = {
  visible: boolean;
  /** What screen readers call it. */
  label: string;
  height: number;
  /** Runs on a press above the sheet, on the phone's back button and on Escape. */
  onBack: () => void;
  children: ReactNode;
};

/** Rises from the foot of its page and leaves the room above it in sight. */
export function RoomSheet({ visible, label, height, onBack, children }: Props) {
  const { colors } = usePairloTheme().theme.main;
  const [phase, opening] = useOpening(visible, SLIDE_MS);
  useBack(visible, onBack);

  if (!phase || phase === 'closed') return null;
  const below = { transform: [{ translateY: height }] };
  const above = { transform: [{ translateY: 0 }] };
  return (
    <FocusKeeper
      key={opening}
      label={label}
      onEscape={onBack}
      style={[StyleSheet.absoluteFill, styles.layer, !visible && styles.untouchable]}
    >
      <Pressable aria-hidden tabIndex={-1} onPress={onBack} style={StyleSheet.absoluteFill} />
      <Animated.View
        style={[
          styles.sheet,
          {
            height,
            backgroundColor: colors.waitingFill,
            borderColor: colors.hairline,
            animationName: visible ? { from: below, to: above } : { from: above, to: below },
            animationDuration: SLIDE_MS,
            animationTimingFunction: 'ease-out',
            animationFillMode: 'forwards',
          },
        ]}
      >
        {children}
      </Animated.View>
    </FocusKeeper>
  );
}

const styles = {
  layer: { zIndex: 10, overflow: 'hidden' },
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    borderTopWidth: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  untouchable: { pointerEvents: 'none' },
} as const;

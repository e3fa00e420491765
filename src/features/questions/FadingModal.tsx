import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useBack } from '../../platform/backButton';
import { FocusKeeper } from '../../ui/popups/FocusKeeper';
import { Overlay } from '../../ui/popups/Overlay';

const FADE_IN = { from: { opacity: 0 }, to: { opacity: 1 } };
const FADE_OUT = { from: { opacity: 1 }, to: { opacity: 0 } };

type Props = {
  visible: boolean;
  /** How dark the screen behind it gets. */
  backdropOpacity: number;
  duration?: number;
  /** The content comes once the screen is dark and goes at once, so that it never mixes with the page. */
  isContentWhole?: boolean;
  /** Once it has faded out. */
  onHide?: () => void;
  children: ReactNode;
};

/** Covers the screen until its own buttons close it: neither "back" nor a press beside it does. */
export function FadingModal({
  visible,
  backdropOpacity,
  duration = 300,
  isContentWhole = false,
  onHide,
  children,
}: Props) {
  const [phase, setPhase] = useState<'opening' | 'open' | 'closing' | 'closed'>();
  const isShown = phase === 'opening' || phase === 'open';
  if (visible && !isShown) setPhase('opening');
  if (!visible && isShown) setPhase('closing');
  useBack(visible, () => {});

  const onHidden = useEffectEvent(() => onHide?.());
  useEffect(() => {
    // An effect, so that the focus has gone back to the page by then.
    if (phase === 'closed') onHidden();
    if (phase !== 'opening' && phase !== 'closing') return;
    const timer = setTimeout(() => setPhase(phase === 'opening' ? 'open' : 'closed'), duration);
    return () => clearTimeout(timer);
  }, [phase, duration]);

  if (!phase || phase === 'closed') return null;
  return (
    <Overlay>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundColor: `rgba(0, 0, 0, ${backdropOpacity})`,
            animationName: visible ? FADE_IN : FADE_OUT,
            animationDuration: isContentWhole && !visible ? 0 : duration,
            animationFillMode: 'forwards',
          },
        ]}
      >
        <FocusKeeper style={[styles.content, isContentWhole && phase !== 'open' && styles.waiting]}>
          {children}
        </FocusKeeper>
      </Animated.View>
    </Overlay>
  );
}

const styles = {
  content: { flex: 1 },
  waiting: { opacity: 0, pointerEvents: 'none' },
} as const;

import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { FocusKeeper } from '../../ui/popups/FocusKeeper';
import { Overlay } from '../../ui/popups/Overlay';

const FADE_IN = { from: { opacity: 0 }, to: { opacity: 1 } };
const FADE_OUT = { from: { opacity: 1 }, to: { opacity: 0 } };

type Props = {
  visible: boolean;
  /** How dark the screen behind it gets. */
  backdropOpacity: number;
  duration?: number;
  /** Once it has faded out. */
  onHide?: () => void;
  children: ReactNode;
};

/** Covers the screen until its own buttons close it: neither "back" nor a press beside it does. */
export function FadingModal({ visible, backdropOpacity, duration = 300, onHide, children }: Props) {
  const [phase, setPhase] = useState<'unused' | 'shown' | 'fading' | 'hidden'>('unused');
  if (visible && phase !== 'shown') setPhase('shown');
  if (!visible && phase === 'shown') setPhase('fading');

  const onHidden = useEffectEvent(() => onHide?.());
  useEffect(() => {
    // An effect, so that the focus has gone back to the page by then.
    if (phase === 'hidden') onHidden();
    if (phase !== 'fading') return;
    const timer = setTimeout(() => setPhase('hidden'), duration);
    return () => clearTimeout(timer);
  }, [phase, duration]);

  if (phase === 'unused' || phase === 'hidden') return null;
  return (
    <Overlay>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundColor: `rgba(0, 0, 0, ${backdropOpacity})`,
            animationName: visible ? FADE_IN : FADE_OUT,
            animationDuration: duration,
            animationFillMode: 'forwards',
          },
        ]}
      >
        <FocusKeeper style={styles.content}>{children}</FocusKeeper>
      </Animated.View>
    </Overlay>
  );
}

const styles = { content: { flex: 1 } } as const;

import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useBack } from '#/platform/backButton';
import { POPUP_MARGIN_VALUE } from '#/ui/layout';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { FocusKeeper } from './FocusKeeper';
import { Overlay } from './Overlay';
import { useOpening } from './useOpening';

const FADE_IN = { from: { opacity: 0 }, to: { opacity: 1 } };
const FADE_OUT = { from: { opacity: 1 }, to: { opacity: 0 } };

type Props = {
  visible: boolean;
  /** What screen readers call it. */
  label: string;
  /** Runs on the phone's back button and on Escape, which do nothing without it. */
  onBack?: () => void;
  /** A press beside the content goes back, too. */
  closesBeside?: boolean;
  /** The colour in front of the app. */
  shade?: string;
  duration?: number;
  /** The content comes once the screen is dark and goes at once, so that it never mixes with the page. */
  isContentWhole?: boolean;
  /** Once it has faded out. */
  onHide?: () => void;
  /** The content reaches from edge to edge, instead of standing in the middle with a margin beside it. */
  isWide?: boolean;
  /** Of the whole screen. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Covers the whole app, where `PopupView` covers only its parent. */
export function PopupModal({
  visible,
  label,
  onBack = () => {},
  closesBeside = false,
  shade,
  duration = 300,
  isContentWhole = false,
  onHide,
  isWide = false,
  style,
  children,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const [phase, opening] = useOpening(visible, duration);
  useBack(visible, onBack);

  const onHidden = useEffectEvent(() => onHide?.());
  useEffect(() => {
    // An effect, so that the focus has gone back to the page by then.
    if (phase === 'closed') onHidden();
  }, [phase]);

  if (!phase || phase === 'closed') return null;
  return (
    <Overlay key={opening} onBack={onBack}>
      <Animated.View
        // What fades out was answered already.
        {...{ inert: !visible }}
        aria-hidden={!visible}
        style={[
          StyleSheet.absoluteFill,
          styles.overlay,
          !visible && styles.untouchable,
          {
            backgroundColor: shade ?? colors.shade,
            animationName: visible ? FADE_IN : FADE_OUT,
            animationDuration: isContentWhole && !visible ? 0 : duration,
            animationFillMode: 'forwards',
          },
        ]}
      >
        <FocusKeeper
          label={label}
          onEscape={onBack}
          style={[
            styles.content,
            !isWide && styles.middle,
            style,
            isContentWhole && phase !== 'open' && styles.waiting,
          ]}
        >
          {closesBeside && (
            <Pressable
              aria-hidden
              tabIndex={-1}
              onPress={onBack}
              style={[StyleSheet.absoluteFill, styles.beside]}
            />
          )}
          {children}
        </FocusKeeper>
      </Animated.View>
    </Overlay>
  );
}

const styles = {
  overlay: { zIndex: 100 },
  content: { flex: 1, justifyContent: 'center' },
  middle: { alignItems: 'center', paddingHorizontal: POPUP_MARGIN_VALUE },
  beside: { zIndex: -1 },
  untouchable: { pointerEvents: 'none' },
  waiting: { opacity: 0, pointerEvents: 'none' },
} as const;

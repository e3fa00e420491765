/*
 * Shows a hint for four seconds and fades it out within one more, so it is invisible after five.
 * The outer component only decides whether the hint is mounted, and the inner one owns the
 * animation, which starts on mounting. Hiding and showing it again therefore starts the time anew.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { hasNativeDriver } from '#/platform/motion';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

const SHOWN_MS = 4_000;
const FADING_MS = 1_000;

type Props = {
  isVisible: boolean;
  text: string;
  style?: StyleProp<ViewStyle>;
  styles?: { text?: StyleProp<TextStyle> };
};

/** A small hint right below what it stands in. It fades after a while. */
export function TooltipBox({ isVisible, ...props }: Props) {
  return isVisible && <FadingTooltip {...props} />;
}

function FadingTooltip({ text, style, styles: own }: Omit<Props, 'isVisible'>) {
  const { colors } = usePairloTheme().theme.main;
  // Kept in state, so that one animated value lasts through all renders.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: 0,
      delay: SHOWN_MS,
      duration: FADING_MS,
      useNativeDriver: hasNativeDriver,
    });
    fading.start();
    // Stops the fading if the hint goes away earlier.
    return () => fading.stop();
  }, [opacity]);

  return (
    <View pointerEvents="none" style={styles.place}>
      <Animated.View style={[styles.box, { backgroundColor: colors.waitingFill, opacity }, style]}>
        <Typography variant="body4" style={own?.text}>
          {text}
        </Typography>
      </Animated.View>
    </View>
  );
}

/**
 * The hint takes no room in the layout, and because it ignores pointers, presses reach what lies
 * beneath it, even after it has faded.
 */
const styles = {
  // Wider than its anchor, so that the text stays on one line.
  place: { position: 'absolute', top: '100%', left: 2, width: 200, alignItems: 'flex-start' },
  box: {
    marginTop: 2,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 8,
    boxShadow: '0 2px 6px rgba(68, 68, 68, 0.15)',
  },
} as const;

/*
 * Mounts a shaded layer over its parent while visible is true, with a FocusKeeper around the
 * centred content. Closing unmounts it and notes the time in a variable that all popups of this
 * module share. The next popup reads that time on mounting to choose the opacity its fade-in
 * starts from.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBack } from '#/platform/backButton';
import { APP_MAX_WIDTH, POPUP_MARGIN_VALUE } from '#/ui/layout';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { FocusKeeper } from './FocusKeeper';

type Props = {
  /** What screen readers call it. */
  label: string;
  visible?: boolean;
  children?: ReactNode;
  /** Runs on a press beside the content, on Escape and on the phone's back button. */
  onPressBackDrop?: () => void;
  withoutPaddingHorizontal?: boolean;
  withoutAnimation?: boolean;
  animationOptions?: { duration?: number };
  style?: StyleProp<ViewStyle>;
};

/** When the last popup went. One that follows at once takes over its shade instead of blinking. */
let hiddenAt = Number.NEGATIVE_INFINITY;

/** Dims its parent and shows its content in the middle. */
export function PopupView({ visible = false, ...props }: Props) {
  // Mounting afresh on each opening makes OpenPopup work out its starting opacity again and drops
  // the old state.
  return visible && <OpenPopup {...props} />;
}

function OpenPopup({
  label,
  children,
  onPressBackDrop,
  withoutPaddingHorizontal = false,
  withoutAnimation = false,
  animationOptions: { duration = 200 } = {},
  style,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  // A hook has to run on every render, so a missing handler is passed on as false instead of
  // skipping the call.
  useBack(Boolean(onPressBackDrop), () => onPressBackDrop?.());

  // With a duration of 200, a popup that mounts 50 ms after the last one went starts at 1 - 50 /
  // 200 = 0.75; after 200 ms or more, or for the first popup, it starts at 0. Kept in state so
  // that later renders don't change it.
  const [from] = useState(() => Math.max(0, 1 - (Date.now() - hiddenAt) / duration));
  useEffect(
    () => () => {
      hiddenAt = Date.now();
    },
    [],
  );

  return (
    <OpacityAnimatedView
      duration={withoutAnimation ? 0 : duration}
      from={from}
      style={[StyleSheet.absoluteFill, styles.overlay, { backgroundColor: colors.shade }, style]}
    >
      <FocusKeeper label={label} onEscape={onPressBackDrop} style={styles.layer}>
        {onPressBackDrop && (
          <Pressable
            aria-hidden
            tabIndex={-1}
            onPress={onPressBackDrop}
            style={[StyleSheet.absoluteFill, styles.backdrop]}
          />
        )}
        <View
          style={[
            styles.content,
            !withoutPaddingHorizontal && { paddingHorizontal: POPUP_MARGIN_VALUE },
          ]}
        >
          {children}
        </View>
      </FocusKeeper>
    </OpacityAnimatedView>
  );
}

/**
 * The backdrop lies behind the content, so a press on the content doesn't land on it.
 */
const styles = {
  overlay: { zIndex: 100 },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { zIndex: -1 },
  content: { width: '100%', maxWidth: APP_MAX_WIDTH, maxHeight: '100%' },
} as const;

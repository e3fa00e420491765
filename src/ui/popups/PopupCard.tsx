/*
 * Draws the centred, rounded box that popup contents stand in, coloured from the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { APP_MAX_WIDTH, POPUP_MARGIN_VALUE } from '#/ui/layout';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

export function PopupCard({ style, children }: Props) {
  const { colors } = usePairloTheme().theme.main;
  // The caller's style comes last, so it can replace the colour or the layout.
  return <View style={[styles.card, { backgroundColor: colors.mono200 }, style]}>{children}</View>;
}

/**
 * The width cap leaves POPUP_MARGIN_VALUE free on either side within APP_MAX_WIDTH.
 */
const styles = {
  card: {
    width: '100%',
    maxWidth: APP_MAX_WIDTH - 2 * POPUP_MARGIN_VALUE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    padding: 20,
  },
} as const;

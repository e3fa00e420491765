/*
 * Draws a section heading with an optional element at its right end.
 */
import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Typography } from '#/ui/text/Typography';

type Props = {
  title: string;
  renderRightElement?: () => ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** Above each section of the shop's tabs. */
export function ListTitle({ title, renderRightElement, style }: Props) {
  return (
    <View style={[styles.row, style]}>
      <Typography variant="body1Bold" textAlign="left" role="heading" style={styles.title}>
        {title}
      </Typography>
      {renderRightElement?.()}
    </View>
  );
}

/**
 * The title's flex of 1 takes the free width, which pushes the right element to the edge. A
 * caller's style comes after the row's and can override it.
 */
const styles = {
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 15,
  },
  title: { flex: 1 },
} as const;

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getRelativeSize } from '../../../ui/theme/getRelativeSize';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';

/** Three cards to a row. */
export function ItemGrid({ children }: { children: ReactNode }) {
  const { scale } = usePairloTheme().theme;
  const width = getRelativeSize(360, scale);
  const paddingHorizontal = getRelativeSize(10, scale);
  return <View style={[styles.row, { maxWidth: width, paddingHorizontal }]}>{children}</View>;
}

const styles = { row: { width: '100%', alignSelf: 'center', flexDirection: 'row' } } as const;

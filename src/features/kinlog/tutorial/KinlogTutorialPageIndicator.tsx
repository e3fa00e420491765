import { View } from 'react-native';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

type Props = { dotLength: number; activeDotIndex?: number };

export function KinlogTutorialPageIndicator({ dotLength, activeDotIndex = 0 }: Props) {
  const { mono400, mono600 } = usePairloTheme().theme.main.colors;
  return (
    <View style={styles.row}>
      {Array.from({ length: dotLength }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={index}
          style={[styles.dot, { backgroundColor: index === activeDotIndex ? mono600 : mono400 }]}
        />
      ))}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
} as const;

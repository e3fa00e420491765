import { View } from 'react-native';
import { PulsingBlock } from '../../../ui/loading/PulsingBlock';
import { getRelativeSize } from '../../../ui/theme/getRelativeSize';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { ListTitle } from '../ListTitle';
import { ItemGrid } from './ItemGrid';

export function ItemTabSkeleton({ itemSectionTitle }: { itemSectionTitle: string }) {
  const { scale, main } = usePairloTheme().theme;
  const sized = (value: number) => getRelativeSize(value, scale);
  const card = { width: sized(110), height: sized(110), backgroundColor: main.colors.waitingFill };
  return (
    <View>
      <ListTitle title={itemSectionTitle} />
      <ItemGrid>
        {[0, 1, 2].map((at) => (
          <View key={at} style={styles.place}>
            <View style={[styles.card, card]}>
              <PulsingBlock width={sized(45)} height={sized(45)} />
              <PulsingBlock width={sized(75)} height={sized(10)} />
              <PulsingBlock width={sized(49)} height={sized(10)} />
            </View>
          </View>
        ))}
      </ItemGrid>
    </View>
  );
}

const styles = {
  place: { flex: 1, alignItems: 'center' },
  card: { alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 8 },
} as const;

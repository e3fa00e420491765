import { View } from 'react-native';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { ITEM_LIST, ITEM_ROW } from './itemRow';

const ROWS = [1, 2, 3, 4, 5];

export function ItemListSkeleton() {
  return (
    <View style={ITEM_LIST}>
      {ROWS.map((row) => (
        <View key={row} style={ITEM_ROW}>
          <PulsingBlock width={24} height={24} />
          <PulsingBlock width={0} height={20} style={styles.texts} />
          <PulsingBlock width={78} height={36} />
        </View>
      ))}
    </View>
  );
}

const styles = { texts: { flexGrow: 1 } } as const;

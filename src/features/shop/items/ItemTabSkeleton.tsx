import { View } from 'react-native';
import { CardGrid } from '#/features/shop/CardGrid';
import { ListTitle } from '#/features/shop/ListTitle';
import { SkeletonCard } from '#/features/shop/SkeletonCard';
import { itemGrid } from './itemGrid';

const BLOCKS = [
  { width: 45, height: 45 },
  { width: 75, height: 10 },
  { width: 49, height: 10 },
];

export function ItemTabSkeleton({ itemSectionTitle }: { itemSectionTitle: string }) {
  return (
    <View>
      <ListTitle title={itemSectionTitle} />
      <CardGrid style={itemGrid}>
        {['memo', 'diary', 'name'].map((item) => (
          <SkeletonCard key={item} width={110} height={110} blocks={BLOCKS} />
        ))}
      </CardGrid>
    </View>
  );
}

/*
 * Draws the outline of the mineral tab while its products load: two titled sections with three
 * blank cards each. The sections use the same title component, grid and row style as the real
 * ones, which keeps the change to the loaded tab small.
 */
import { View } from 'react-native';
import { CardGrid } from '#/features/shop/CardGrid';
import { ListTitle } from '#/features/shop/ListTitle';
import { SkeletonCard } from '#/features/shop/SkeletonCard';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { resourceRow } from './resourceRow';

/**
 * From top to bottom these stand for the parts of a `ResourceCard`: the amount, the item picture
 * and the price.
 */
const BLOCKS = [
  { width: 49, height: 10 },
  { width: 60, height: 60 },
  { width: 75, height: 10 },
];

/**
 * The titles also serve as React keys, so the two must differ.
 */
type Props = { buySectionTitle: string; exchangeSectionTitle: string };

export function RubyTabSkeleton({ buySectionTitle, exchangeSectionTitle }: Props) {
  return (
    <View>
      {[buySectionTitle, exchangeSectionTitle].map((title) => (
        <View key={title}>
          <ListTitle
            title={title}
            renderRightElement={() => <IconButton source={ICONS.INFO} disabled aria-hidden />}
          />
          <CardGrid style={resourceRow}>
            {['small', 'medium', 'large'].map((size) => (
              <SkeletonCard key={size} width={112} height={150} blocks={BLOCKS} />
            ))}
          </CardGrid>
        </View>
      ))}
    </View>
  );
}

import { View } from 'react-native';
import { CardGrid } from '#/features/shop/CardGrid';
import { ListTitle } from '#/features/shop/ListTitle';
import { ShopTabScrollView } from '#/features/shop/ShopTabScrollView';
import { SkeletonCard } from '#/features/shop/SkeletonCard';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';

const CARDS = Array.from({ length: 9 }, (_, at) => at);
const BLOCKS = [
  { width: 65, height: 65 },
  { width: 75, height: 10 },
  { width: 49, height: 10 },
];

type Props = {
  petSkinSectionTitle: string;
  objetSectionTitle: string;
  shouldHidePetSkinSection?: boolean;
};

export function StyleTabSkeleton({
  petSkinSectionTitle,
  objetSectionTitle,
  shouldHidePetSkinSection = false,
}: Props) {
  return (
    <ShopTabScrollView bounces={false}>
      {!shouldHidePetSkinSection && (
        <>
          <ListTitle title={petSkinSectionTitle} style={styles.title} />
          <Banner />
        </>
      )}
      <ListTitle title={objetSectionTitle} style={styles.title} />
      <CardGrid style={styles.cards}>
        {CARDS.map((card) => (
          <SkeletonCard key={card} width={112} height={150} blocks={BLOCKS} />
        ))}
      </CardGrid>
    </ShopTabScrollView>
  );
}

function Banner() {
  const { main } = usePairloTheme().theme;
  const sized = useSized();
  return (
    <View
      style={[
        styles.banner,
        { width: sized(360), height: sized(87), backgroundColor: main.colors.waitingFill },
      ]}
    >
      <View style={styles.lines}>
        <PulsingBlock width={sized(127)} height={sized(17)} />
        <PulsingBlock width={sized(56)} height={sized(17)} />
      </View>
      <PulsingBlock width={sized(116)} height={sized(56)} />
    </View>
  );
}

const styles = {
  title: { marginTop: 8 },
  cards: { rowGap: 11 },
  banner: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    borderRadius: 8,
  },
  lines: { gap: 10 },
} as const;

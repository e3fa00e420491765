/*
 * Lists the couple's outfits for one tab, with a cell for wearing nothing in front. The tab loads
 * its query reference, and the grid reads it under a Suspense boundary, with a skeleton until the
 * data is there. The selection lives in the fitting room context, so a press in one tab is
 * reflected in the others. A first press on an outfit selects it, and a press on the selected one
 * asks the page for the preview.
 */
import { Suspense } from 'react';
import { View } from 'react-native';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import type { CouplePetSkinsQuery } from '#/__generated__/CouplePetSkinsQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { SkeletonGrid } from '#/features/petSkins/SkeletonGrid';
import {
  couplePetSkinFragment,
  couplePetSkinsQuery,
} from '#/operations/couplePetSkin/CouplePetSkin';
import { LongList } from '#/ui/lists/LongList';
import { keyOf, type Selection, usePetSkinCustomPage } from './fittingRoomContext';
import { CouplePetskinItemBoxBox, DefaultPetSkinItemBox } from './PetSkinItemBox';

type Props = {
  variant: 'ALL' | 'S' | 'A' | 'B';
  setIsPetSkinPopupVisible: (isVisible: boolean) => void;
};

/** What the couple owns of one tier, or of all. */
export function PetSkinListTabOrganizer({ variant, setIsPetSkinPopupVisible }: Props) {
  // ALL sends an empty input, that is, no tier filter; 'S' sends { tier: 'S' }.
  const outfits = useLoadedQuery<CouplePetSkinsQuery>(couplePetSkinsQuery, {
    input: variant === 'ALL' ? {} : { tier: variant },
  });
  return (
    <Suspense fallback={<PetSkinListTabSkeleton />}>
      {outfits && <Grid outfits={outfits} onLookCloser={() => setIsPetSkinPopupVisible(true)} />}
    </Suspense>
  );
}

type GridProps = { outfits: PreloadedQuery<CouplePetSkinsQuery>; onLookCloser: () => void };

function Grid({ outfits, onLookCloser }: GridProps) {
  const { couplePetSkins } = usePreloadedQuery<CouplePetSkinsQuery>(couplePetSkinsQuery, outfits);
  const { selectedCouplePetSkin, setSelectedCouplePetSkin } = usePetSkinCustomPage();
  // Fragment keys are opaque, so the outfit is resolved to its id for comparison. That also lets
  // the same outfit be recognised when another tab's query supplied the key.
  const chosen = useFragment<CouplePetSkinFragment$key>(
    couplePetSkinFragment,
    keyOf(selectedCouplePetSkin),
  );
  // The takeOff entry comes first in every tab, even when nothing is owned, and edges without a
  // node are dropped. Five owned outfits give six entries: indexes 0 to 3 fill the first row, 4
  // and 5 begin the second.
  const entries: Selection[] = [
    { type: 'takeOff' },
    ...(couplePetSkins?.edges ?? []).flatMap(({ node }) =>
      node ? [{ type: 'wear', key: node } as const] : [],
    ),
  ];
  // The entries do not change when the selection does, so extraData is what tells the list to draw
  // its cells again; without it the check mark could stay on the old cell. The default cell is
  // matched by type, so no cell is marked while the selection is undefined.
  return (
    <LongList
      data={entries}
      numColumns={4}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyExtractor={(_, index) => `${index}`}
      getItemType={({ type }) => type}
      extraData={selectedCouplePetSkin}
      ListHeaderComponent={<View style={styles.head} />}
      ListFooterComponent={<View style={styles.foot} />}
      renderItem={({ item, index }) =>
        item.type === 'takeOff' ? (
          <DefaultPetSkinItemBox
            index={index}
            isChosen={selectedCouplePetSkin?.type === 'takeOff'}
            onPress={() => setSelectedCouplePetSkin(item)}
          />
        ) : (
          <CouplePetskinItemBoxBox
            fragmentKey={item.key}
            index={index}
            chosenId={chosen?.id}
            onPress={(isChosen) => (isChosen ? onLookCloser() : setSelectedCouplePetSkin(item))}
          />
        )
      }
    />
  );
}

/**
 * The card height repeats the fixed height of the real cells, 100, so change them together to keep
 * the rows from jumping when the data arrives.
 */
function PetSkinListTabSkeleton() {
  return (
    <View style={styles.skeleton}>
      <SkeletonGrid
        count={7}
        cardHeight={100}
        blocks={[
          [60, 60],
          [75, 10],
        ]}
      />
    </View>
  );
}

const styles = {
  head: { height: 15 },
  // The last row can be scrolled clear of the shop.
  foot: { height: 80 },
  skeleton: { paddingTop: 20 },
} as const;

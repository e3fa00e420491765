/*
 * Shows the places of the room as a wrapping grid, together with what stands in them now. The
 * outer component draws the area and a thin line at once, while a skeleton stands in for the grid
 * as long as its data suspends. LoadedPlaces obtains the query reference; Places reads it and
 * passes on the couple's active things, arranged by position.
 */
import { ScrollView, View } from 'react-native';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { ObjetActiveObjetItemsByPositionQuery } from '#/__generated__/ObjetActiveObjetItemsByPositionQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { useCouple } from '#/app/session/useCouple';
import { roomPositions } from '#/features/petRoom/roomPositions';
import { activeObjetItemsByPositionQuery } from '#/operations/objet/Objet';
import { PulsingBlock } from '#/ui/loading/PulsingBlock';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useSized } from '#/ui/theme/useSized';
import { CELL_SIZE } from './ObjetItemBoxLayout';
import { PetSpaceObjetBox } from './PetSpaceObjetBox';

/** The twelve places of the room. */
export function CoupleActiveObjetListOrganizer({ height }: { height: number }) {
  const { hairline } = usePairloTheme().theme.main.colors;
  return (
    <View style={[styles.area, { minHeight: height }]}>
      <View style={[styles.line, { backgroundColor: hairline }]} />
      <SuspenseOrganizer fallback={<ObjetListByPositionViewSkeleton />}>
        <LoadedPlaces />
      </SuspenseOrganizer>
    </View>
  );
}

/**
 * Has to be a component of its own below SuspenseOrganizer, because a boundary catches only what
 * suspends beneath it. Loading in the parent would take the line away as well.
 */
function LoadedPlaces() {
  const places = useLoadedQuery<ObjetActiveObjetItemsByPositionQuery>(
    activeObjetItemsByPositionQuery,
    {},
  );
  // Draws nothing while there is no reference, since Places can't read its query without one.
  return places && <Places queryRef={places} />;
}

function Places({ queryRef }: { queryRef: PreloadedQuery<ObjetActiveObjetItemsByPositionQuery> }) {
  const { activeObjetItemsByPosition: places } =
    usePreloadedQuery<ObjetActiveObjetItemsByPositionQuery>(
      activeObjetItemsByPositionQuery,
      queryRef,
    );
  const objets = roomPositions(useCouple().activeObjetItem);
  // Arranged by position, so that a box can look up a place directly. The whole map goes to each
  // box, not just the thing at its own place.
  const room = new Map(objets.map(({ position, fragmentKey }) => [position, fragmentKey]));
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
      <View style={styles.grid}>
        {places?.map((place) => (
          <PetSpaceObjetBox key={place.position} fragmentKey={place} room={room} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The skeleton can't know how many places the answer will hold, so this length has to change along
 * with the number of places in the room.
 */
const CELLS = Array.from({ length: 12 }, (_, at) => at);

function ObjetListByPositionViewSkeleton() {
  const sized = useSized();
  // The same scaled size that ObjetItemBoxLayout gives a cell by default, so the grid hardly
  // shifts when the places replace the skeleton.
  const size = sized(CELL_SIZE);
  return (
    <View style={styles.grid}>
      {CELLS.map((at) => (
        <View key={at} style={[styles.waiting, { width: size, height: size }]}>
          <PulsingBlock width={48} height={48} />
          <PulsingBlock width={55} height={10} />
        </View>
      ))}
    </View>
  );
}

const styles = {
  area: { flex: 1 },
  line: { height: 1, marginHorizontal: 20 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 8,
    paddingTop: 20,
    paddingBottom: 20,
  },
  waiting: { alignItems: 'center', justifyContent: 'center', gap: 8 },
} as const;

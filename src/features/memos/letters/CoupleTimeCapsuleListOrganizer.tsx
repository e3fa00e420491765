/*
 * Fills a tab with a scrolling grid of time capsule letters, or with a picture when there are
 * none. The tab sets up the suspense boundary, LoadedList inside it obtains the query reference,
 * and LetterList reads the letters from that. A press leads to the detail page with the letter's
 * id and a hint whether the stored copy is out of date.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import type { PreloadedQuery } from 'react-relay';
import type { CoupleTimeCapsuleMemosQuery } from '#/__generated__/CoupleTimeCapsuleMemosQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { EmptyBox } from '#/features/memos/EmptyBox';
import { coupleTimeCapsuleMemosQuery } from '#/operations/coupleTimeCapsule/CoupleTimeCapsule';
import { IMAGES } from '#/ui/pictures/memos';
import { TimeCapsuleListItem } from './TimeCapsuleListItem';
import { timeCapsuleUtil } from './timeCapsuleUtil';
import { useLetters } from './useLetters';

/** Letters that open on a day of their own. */
export function CoupleTimeCapsuleListOrganizer() {
  return (
    <View style={styles.tab}>
      <SuspenseOrganizer>
        <LoadedList />
      </SuspenseOrganizer>
    </View>
  );
}

/**
 * Renders nothing as long as there is no query reference, because LetterList needs a real one for
 * its hooks.
 */
function LoadedList() {
  const letters = useLoadedQuery<CoupleTimeCapsuleMemosQuery>(coupleTimeCapsuleMemosQuery, {});
  return letters && <LetterList queryRef={letters} />;
}

function LetterList({ queryRef }: { queryRef: PreloadedQuery<CoupleTimeCapsuleMemosQuery> }) {
  const navigation = useNavigation();
  const letters = useLetters(queryRef);
  if (!letters.length) return <EmptyBox picture={IMAGES.TIME_CAPSULE_EMPTY1} />;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
      {letters.map((letter) => {
        // The date is checked at the press, not at the render. A letter without text whose date
        // was a minute ago gives shouldRefresh true; one that has its text, or whose date is still
        // ahead, gives false.
        const { id, text, openAt } = letter;
        const open = () =>
          navigation.navigate(ScreenName.TIME_CAPSULE_DETAIL_PAGE, {
            id,
            // Its text has stayed on the server until its day.
            shouldRefresh:
              !text && timeCapsuleUtil.checkTimeCapsuleFeatureVisible({ dateRight: openAt }),
          });
        return <TimeCapsuleListItem key={id} data={letter} onPress={open} />;
      })}
    </ScrollView>
  );
}

const styles = {
  tab: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8 },
} as const;

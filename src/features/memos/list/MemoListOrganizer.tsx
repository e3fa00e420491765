/*
 * Fills a tab with the couple's memos in two columns, above a strip with a button to the shop.
 * LoadedList obtains the query reference, and MemoList reads the memos from it, loads older ones
 * near the end and fetches the first page again on a pull. The strip stands outside the suspense
 * boundary, so it stays in place while the list is loading.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { fetchQuery, type PreloadedQuery, useRelayEnvironment } from 'react-relay';
import type { CoupleMemosQuery } from '#/__generated__/CoupleMemosQuery.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { EmptyBox } from '#/features/memos/EmptyBox';
import { MEMO_FETCH_COUNT, useMemoList } from '#/features/memos/useMemoList';
import { coupleMemosQuery } from '#/operations/coupleMemo/CoupleMemo';
import { Button } from '#/ui/buttons/Button';
import { LongList } from '#/ui/lists/LongList';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';
import { MemoListItem } from './MemoListItem';

/** All memos of the couple, with the way to the next one. */
export function MemoListOrganizer() {
  return (
    <View style={styles.tab}>
      <View style={styles.tab}>
        <SuspenseOrganizer>
          <LoadedList />
        </SuspenseOrganizer>
      </View>
      <ShopStrip />
    </View>
  );
}

/**
 * Passes nothing on until there is a query reference, which the hooks in MemoList depend on.
 */
function LoadedList() {
  const memos = useLoadedQuery<CoupleMemosQuery>(coupleMemosQuery, { first: MEMO_FETCH_COUNT });
  return memos && <MemoList queryRef={memos} />;
}

function MemoList({ queryRef }: { queryRef: PreloadedQuery<CoupleMemosQuery> }) {
  const environment = useRelayEnvironment();
  const navigation = useNavigation();
  const { memos, isLoadingNext, loadOlder } = useMemoList(queryRef);
  // The result is not used here: fetchQuery writes it to the Relay store, and the list follows
  // from there. The promise goes back to onPull, with a failed fetch handed to explainFailure's
  // handler first.
  const refresh = () =>
    fetchQuery<CoupleMemosQuery>(environment, coupleMemosQuery, {
      first: MEMO_FETCH_COUNT,
      last: 0,
    })
      .toPromise()
      .catch(explainFailure());

  // The empty picture is added beside the list instead of replacing it, so the list stays mounted
  // and can be pulled even without memos.
  return (
    <>
      {!memos.length && <EmptyBox picture={IMAGES.MEMO_NONE} />}
      <LongList
        data={memos}
        numColumns={2}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <MemoListItem
            fragmentKey={item}
            place={index}
            onPress={(startMemoId) =>
              navigation.navigate(ScreenName.COUPLE_MEMO_DETAIL_PAGE, { startMemoId })
            }
          />
        )}
        showsVerticalScrollIndicator={false}
        onEndReached={loadOlder}
        onEndReachedThreshold={0.1}
        ListFooterComponent={isLoadingNext ? LoadingAnimation : undefined}
        onPull={refresh}
        contentContainerStyle={styles.rows}
      />
    </>
  );
}

function ShopStrip() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <View style={styles.strip}>
      <Picture source={IMAGES.DIVIDER} resizeMode="stretch" style={styles.edge} />
      <Button
        size="medium"
        title={t('sp1301.button')}
        onPress={() =>
          navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab: ShopPageTabName.ITEM }))
        }
      />
    </View>
  );
}

/**
 * The divider starts 1 above the strip and is 3 high, so it covers the seam between list and
 * strip, with 2 of it inside the strip.
 */
const styles = {
  tab: { flex: 1 },
  rows: { paddingVertical: 8 },
  strip: { height: 134, paddingTop: 12, alignItems: 'center' },
  edge: { position: 'absolute', top: -1, left: 0, right: 0, width: 'auto', height: 3 },
} as const;

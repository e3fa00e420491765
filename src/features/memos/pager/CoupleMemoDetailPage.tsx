/*
 * Shows the couple's memos in a pager, under a header whose menu can delete the one in view. The
 * pager reports the id of the shown memo upwards, and the page keeps it because the menu lies
 * outside the pager. Deleting takes three steps: the action sheet, a confirming alert, then the
 * mutation, during which a loading view is visible.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, View } from 'react-native';
import type { CoupleMemoDeleteMutation } from '#/__generated__/CoupleMemoDeleteMutation.graphql';
import type { CoupleMemosQuery } from '#/__generated__/CoupleMemosQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { useMemoChange } from '#/features/memos/useMemoChange';
import { MEMO_FETCH_COUNT } from '#/features/memos/useMemoList';
import { coupleMemoDeleteMutation, coupleMemosQuery } from '#/operations/coupleMemo/CoupleMemo';
import { coupleMemoDeleteUpdater } from '#/operations/coupleMemo/memoUpdaters';
import { showActionSheet } from '#/platform/actionSheet';
import { Alert } from '#/platform/alert';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { MemoPager } from './MemoPager';

/** One memo at a time, to share it, to hang it up at home or to throw it away. */
export function CoupleMemoDetailPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Undefined until the pager reports a memo, and again whenever it reports none.
  const [shownId, setShownId] = useState<string>();
  const [deleteMemo, isDeleting] = useMemoChange<CoupleMemoDeleteMutation>(
    coupleMemoDeleteMutation,
    coupleMemoDeleteUpdater,
    () => {},
  );

  // The id is fixed when the question is asked, so the confirmation deletes that memo even if
  // another one has come into view since. Cancelling has no handler and changes nothing.
  const askBeforeDeleting = (id: string) =>
    Alert.alert(
      t('common.delete'),
      t('sp1304.removeMemo'),
      [
        { text: t('sp1304.removeMemoCancel'), style: 'cancel' },
        { text: t('sp1304.removeMemoConfirm'), onPress: () => deleteMemo(id) },
      ],
      { cancelable: true },
    );
  // The handler goes by position: delete is option 0 and cancel is option 1, so the order of the
  // options and the check for 0 must change together.
  const openMenu = () =>
    showActionSheet(
      {
        options: [t('common.delete'), t('common.cancel')],
        ...(Platform.OS === 'android' ? { destructiveButtonIndex: 1 } : { cancelButtonIndex: 1 }),
      },
      (index) => {
        // Without a shown memo, as before the pager has loaded, choosing delete does nothing.
        if (index === 0 && shownId) askBeforeDeleting(shownId);
      },
    );

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        leftIcon={ICONS.MORE}
        leftLabel={t('common.delete')}
        onPressLeft={openMenu}
        rightIcon={ICONS.LEAVE}
        onPressRight={() => navigation.goBack()}
      />
      <View style={styles.body}>
        <SuspenseOrganizer>
          <LoadedPager onShow={setShownId} />
        </SuspenseOrganizer>
      </View>
      <LoadingView visible={isDeleting} />
    </BackgroundImageView>
  );
}

/** The list below has what it was opened from, however many pages that took. Loading them anew would lose it. */
function LoadedPager({ onShow }: { onShow: (id: string | undefined) => void }) {
  // The page can be opened without params, so the empty object keeps the destructuring from
  // failing. With a startMemoId the memos come from the store alone and no request is sent;
  // without one, the first page is taken from the store or fetched.
  const { startMemoId } = usePageParams(ScreenName.COUPLE_MEMO_DETAIL_PAGE) ?? {};
  const memos = useLoadedQuery<CoupleMemosQuery>(
    coupleMemosQuery,
    { first: MEMO_FETCH_COUNT },
    { fetchPolicy: startMemoId ? 'store-only' : 'store-or-network' },
  );
  return memos && <MemoPager memos={memos} startMemoId={startMemoId} onShow={onShow} />;
}

const styles = { body: { flex: 1 } } as const;

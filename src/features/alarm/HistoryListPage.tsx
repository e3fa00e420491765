import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { createOperationDescriptor, getRequest } from 'relay-runtime';
import type { HistoryCheckMutation } from '#/__generated__/HistoryCheckMutation.graphql';
import type { HistoryListQuery } from '#/__generated__/HistoryListQuery.graphql';
import type { OperationEventItemsQuery } from '#/__generated__/OperationEventItemsQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { useMutationOnLeaving } from '#/app/graphql/useMutationOnLeaving';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { checkHistoryUpdater } from '#/operations/history/checkHistoryUpdater';
import { historyCheckMutation, historyListQuery } from '#/operations/history/History';
import { operationEventItemsQuery } from '#/operations/operationEventItem/OperationEventItem';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { HistoryListOrganizer } from './HistoryListOrganizer';
import { PAGE_SIZE } from './useHistory';

const firstPage = createOperationDescriptor(getRequest(historyListQuery), { first: PAGE_SIZE });

/** What has happened while one was away, and the gifts that wait. */
export function HistoryListPage() {
  const navigation = useNavigation();
  // A user who leaves has seen everything that is there.
  useMutationOnLeaving<HistoryCheckMutation>(historyCheckMutation, checkHistoryUpdater, firstPage);
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.ALARM}
        backIcon={ICONS.BACK}
        onPressBackIcon={() => navigation.goBack()}
      />
      <View style={styles.body}>
        <SuspenseOrganizer>
          <LoadedList />
        </SuspenseOrganizer>
      </View>
    </BackgroundImageView>
  );
}

function LoadedList() {
  const { hasNewHistory, hasNewOperationEventItem } =
    usePageParams(ScreenName.HISTORY_LIST_PAGE) ?? {};
  const history = useLoadedQuery<HistoryListQuery>(
    historyListQuery,
    { first: PAGE_SIZE },
    { fetchPolicy: hasNewHistory ? 'network-only' : 'store-or-network' },
  );
  const gifts = useLoadedQuery<OperationEventItemsQuery>(
    operationEventItemsQuery,
    { input: { notUsed: true } },
    { fetchPolicy: hasNewOperationEventItem ? 'network-only' : 'store-or-network' },
  );
  return history && gifts && <HistoryListOrganizer history={history} gifts={gifts} />;
}

const styles = { body: { flex: 1 } } as const;

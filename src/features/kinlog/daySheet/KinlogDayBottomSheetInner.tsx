import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import { isSameDay } from 'date-fns/isSameDay';
import { type PreloadedQuery, useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import type {
  KinlogEntryItem,
  KinlogTimelineListItem,
} from '#/features/kinlog/kinlogTimelineListItem';
import { KinlogRow } from '#/features/kinlog/rows/KinlogRow';
import { useKinlogsPaginationFragment } from '#/features/kinlog/useKinlogsPaginationFragment';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { KinlogTimelineListEmptyComponent } from './KinlogTimelineListEmptyComponent';

type Props = {
  kinlogsPaginationQueryRef: PreloadedQuery<KinlogsPaginationQuery>;
  eventDate: Date;
  onLongPressItem: (item: KinlogEntryItem) => void;
};

export function KinlogDayBottomSheetInner({
  kinlogsPaginationQueryRef,
  eventDate,
  onLongPressItem,
}: Props) {
  const navigation = useNavigation();
  const { status } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const { data } = useKinlogsPaginationFragment({
    kinlogsPaginationQueryRef,
    withoutTodayPhotoKinlogInput: status === 'PARTNER_LEFT',
  });
  // The list gets every new entry, whatever its day.
  const rows = data
    .filter((item) => isSameDay(item.eventDate, eventDate))
    .map((item) => ({ ...item, shouldPlaySeal: true }));

  const onPressItem = ({ type }: KinlogTimelineListItem) => {
    if (type !== 'KINLOG_DIARY_INPUT') return;
    navigation.navigate(NavigatorName.KINLOG_INPUT_DIARY_STACK, {
      screen: ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE,
      params: { fromPage: 'TodayPlaceholder', selectedDate: new Date() },
    });
  };
  return (
    <BottomSheetFlatList
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <KinlogRow
          item={item}
          parentComponent="DayBottomSheet"
          onPressItem={onPressItem}
          onLongPressItem={onLongPressItem}
        />
      )}
      ListEmptyComponent={<KinlogTimelineListEmptyComponent eventDate={eventDate} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = { rows: { paddingBottom: 140 } } as const;

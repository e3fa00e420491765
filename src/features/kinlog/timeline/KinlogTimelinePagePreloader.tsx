import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { type PreloadedQuery, useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { useToday } from '#/app/hooks/useToday';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { AddDiaryButton } from '#/features/calendar/frame/AddDiaryButton';
import { KinlogCoupleDisconnectionPopupView } from '#/features/calendar/frame/KinlogCoupleDisconnectionPopupView';
import { KinlogDeleteSpriteSheet } from '#/features/calendar/frame/KinlogDeleteSpriteSheet';
import { TodayButton } from '#/features/calendar/frame/TodayButton';
import { useKinlogDayBottomSheetStore } from '#/features/kinlog/daySheet/useKinlogDayBottomSheetStore';
import type {
  KinlogListRow,
  KinlogTimelineListItem,
} from '#/features/kinlog/kinlogTimelineListItem';
import { KinlogRow } from '#/features/kinlog/rows/KinlogRow';
import { useHandleLongPressKinlogTimelineListItem } from '#/features/kinlog/useHandleLongPressKinlogTimelineListItem';
import { useKinlogsPaginationFragment } from '#/features/kinlog/useKinlogsPaginationFragment';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { LongList } from '#/ui/lists/LongList';
import { PencilOverlay } from './PencilOverlay';
import { useTimelinePaging } from './useTimelinePaging';

type Props = {
  kinlogsPaginationQueryRef: PreloadedQuery<KinlogsPaginationQuery>;
  /** The year of the days in sight. */
  onYearChange: (year: number) => void;
};

export function KinlogTimelinePagePreloader({ kinlogsPaginationQueryRef, onYearChange }: Props) {
  const navigation = useNavigation();
  const { status } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const { data: rows, ...pages } = useKinlogsPaginationFragment({
    kinlogsPaginationQueryRef,
    withoutTodayPhotoKinlogInput: status === 'PARTNER_LEFT',
  });
  const { isAtTop, ...paging } = useTimelinePaging(pages);
  const { handleLongPressItem, isDeleteKinlogDiaryMutationInFlight: isDeleting } =
    useHandleLongPressKinlogTimelineListItem({ fromPage: 'TimelinePage' });
  const openDay = useKinlogDayBottomSheetStore((state) => state.open);
  const list = useRef<FlashListRef<KinlogListRow>>(null);
  const [isTodayInView, setIsTodayInView] = useState(true);

  const today = useToday();
  const placeOfToday = rows.findIndex(({ eventDate }) => isSameDay(eventDate, today));
  const showToday = () => {
    if (placeOfToday >= 0) list.current?.scrollToIndex({ index: placeOfToday, animated: true });
  };
  const beginDay = useEffectEvent(() => {
    if (isAtTop.current) list.current?.scrollToIndex({ index: 0 });
    list.current?.recomputeViewableItems();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day, or a partner who is back, brings an invitation at once, and then its list.
  useEffect(() => beginDay(), [today, status, kinlogsPaginationQueryRef]);

  const openEditor = (params: {
    fromPage: 'TimelinePage' | 'TodayPlaceholder';
    selectedDate?: Date;
  }) =>
    navigation.navigate(NavigatorName.KINLOG_INPUT_DIARY_STACK, {
      screen: ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE,
      params,
    });
  const onPressItem = ({ type, eventDate }: KinlogTimelineListItem) => {
    if (type === 'KINLOG_DIARY_INPUT')
      openEditor({ fromPage: 'TodayPlaceholder', selectedDate: new Date() });
    else openDay({ eventDate, fromPage: 'TimelinePage' });
  };

  return (
    <>
      <View style={styles.page} {...paging.touches}>
        {paging.isLoading && <PencilOverlay />}
        <LongList
          ref={list}
          data={rows}
          keyExtractor={({ id }) => id}
          getItemType={({ type }) => type}
          renderItem={({ item }) => (
            <KinlogRow
              item={item}
              parentComponent="TimelinePage"
              onPressItem={onPressItem}
              onLongPressItem={handleLongPressItem}
            />
          )}
          {...paging.ends}
          maintainVisibleContentPosition={{ disabled: isDeleting }}
          onViewableItemsChanged={({ viewableItems }) => {
            const seen = viewableItems.map(({ item }) => item.eventDate);
            setIsTodayInView(placeOfToday < 0 || seen.some((date) => isSameDay(date, today)));
            onYearChange((seen[Math.floor(seen.length / 2)] ?? today).getFullYear());
          }}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.rows}
        />
        <TodayButton isVisible={!isTodayInView} onPress={showToday} />
        <AddDiaryButton onPress={() => openEditor({ fromPage: 'TimelinePage' })} />
        {isDeleting && <KinlogDeleteSpriteSheet />}
      </View>
      <KinlogCoupleDisconnectionPopupView visible={status === 'BEFORE_CONNECT'} />
    </>
  );
}

const styles = { page: { flex: 1 }, rows: { paddingBottom: 100 } } as const;

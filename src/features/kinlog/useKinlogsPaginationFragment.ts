import { type PreloadedQuery, usePaginationFragment, usePreloadedQuery } from 'react-relay';
import type { KinlogsPaginationFragment$key } from '#/__generated__/KinlogsPaginationFragment.graphql';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import type { KinlogsPaginationRefetchableQuery } from '#/__generated__/KinlogsPaginationRefetchableQuery.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { useToday } from '#/app/hooks/useToday';
import { getNickname } from '#/operations/couple/partners';
import { kinlogsPaginationFragment, kinlogsPaginationQuery } from '#/operations/kinlog/Kinlog';
import { entriesOf, kinlogTimelineListItemUtils } from './kinlogTimelineListItemUtils';

type Options = {
  kinlogsPaginationQueryRef: PreloadedQuery<KinlogsPaginationQuery>;
  /** For whoever can't write any more. */
  withoutTodayPhotoKinlogInput?: boolean;
  fallbackUserNickname?: string;
};

/** The rows of a loaded list, and the way to more of them. */
export const useKinlogsPaginationFragment = ({
  kinlogsPaginationQueryRef,
  withoutTodayPhotoKinlogInput = false,
  fallbackUserNickname = '',
}: Options) => {
  const { data, ...paging } = usePaginationFragment<
    KinlogsPaginationRefetchableQuery,
    KinlogsPaginationFragment$key
  >(
    kinlogsPaginationFragment,
    usePreloadedQuery<KinlogsPaginationQuery>(kinlogsPaginationQuery, kinlogsPaginationQueryRef),
  );
  const today = useToday();
  const { isKinlogPhotoAvailable } = useNewFeature().newFeaturesAvailable;

  const couple = entriesOf(data.kinlogs)[0]?.couple;
  const items = kinlogTimelineListItemUtils.mapDayTimelinesKinlogsToKinlogTimelineListItem({
    kinlogs: data.kinlogs,
    isKinlogPhotoAvailable,
  });
  return {
    ...paging,
    data: kinlogTimelineListItemUtils.mapShouldShowHeaderToKinlogTimelineListItems(
      withoutTodayPhotoKinlogInput
        ? items
        : kinlogTimelineListItemUtils.addTodayKinlogPhotoInputItemFromKinlogTimelineListItems({
            kinlogTimelineListItems: items,
            coupleCode: couple?.uniqueCode ?? '',
            nickname: getNickname(couple?.me) || fallbackUserNickname,
            isKinlogPhotoAvailable,
            today,
          }),
    ),
  };
};

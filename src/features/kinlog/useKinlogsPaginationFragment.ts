import {
  type PreloadedQuery,
  useFragment,
  usePaginationFragment,
  usePreloadedQuery,
} from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { KinlogsPaginationFragment$key } from '#/__generated__/KinlogsPaginationFragment.graphql';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import type { KinlogsPaginationRefetchableQuery } from '#/__generated__/KinlogsPaginationRefetchableQuery.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { useToday } from '#/app/hooks/useToday';
import { useCouple } from '#/app/session/useCouple';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { kinlogsPaginationFragment, kinlogsPaginationQuery } from '#/operations/kinlog/Kinlog';
import { kinlogTimelineListItemUtils } from './kinlogTimelineListItemUtils';

type Options = {
  kinlogsPaginationQueryRef: PreloadedQuery<KinlogsPaginationQuery>;
  /** For whoever can't write any more. */
  withoutTodayPhotoKinlogInput?: boolean;
};

/** The rows of a loaded list, and the way to more of them. */
export const useKinlogsPaginationFragment = ({
  kinlogsPaginationQueryRef,
  withoutTodayPhotoKinlogInput = false,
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
  const couple = useCouple();
  const { uniqueCode } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { me } = useFragment<Couple_MeAndPartnerFragment$key>(couple_MeAndPartnerFragment, couple);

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
            coupleCode: uniqueCode ?? '',
            nickname: getNickname(me),
            isKinlogPhotoAvailable,
            today,
          }),
    ),
  };
};

/*
 * Chooses what hangs on the room's wall from the couple's data and the feature flags. Diary and
 * memo open their popups through openPopup and then report it, while the calendars handle their
 * own presses. The diary's box is loaded apart through JoinLater; the others come with this
 * module.
 */
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { JoinLater } from '#/app/routes/JoinLater';
import { ScreenName } from '#/app/routes/routeNames';
import type { HomePopup } from '#/features/home/popups/HomePopups';
import { HomeCalendar } from './HomeCalendar';
import { HomeKinlogCalendar } from './HomeKinlogCalendar';
import { HomeMemoBox } from './HomeMemoBox';

/**
 * The query's couple may be null; without that case, the props can take their types from its
 * fields.
 */
type Couple = NonNullable<CoupleQuery$data['couple']>;

type Props = {
  openPopup: (popup: HomePopup) => void;
  memo: Couple['activeMemo'];
  diary: Couple['activeDiary'];
  isConnected: boolean;
};

/** With the pictures of all pages. */
const loadDiaryBox = async () => (await import('./HomeDiaryBox')).HomeDiaryBox;

/** What the couple has hung on the wall. */
export function Exhibits({ openPopup, memo, diary, isConnected }: Props) {
  // The renewed calendar wins when both flags are set, so there is at most one calendar, and none
  // before the couple is connected. Diary and memo don't wait for the connection.
  const { isKinlogRenewalAvailable, isLegacyKinlogTester } = useNewFeature().newFeaturesAvailable;

  const openMemo = () => {
    openPopup('memo');
    track(EventKey.MEMO_DETAIL_ENTER, {
      memo_detail_type: 'popup',
      previous_screen: ScreenName.HOME_PAGE,
      memo_type: 'memo',
    });
  };
  const openDiary = () => {
    openPopup('diary');
    track(EventKey.PETDIARY_LIST_ENTER, { memo_detail_type: 'popup' });
  };

  return (
    <>
      {diary && (
        <JoinLater load={loadDiaryBox} props={{ fragmentKey: diary, onPress: openDiary }} />
      )}
      {memo && <HomeMemoBox onPress={openMemo} />}
      {isConnected && isKinlogRenewalAvailable && <HomeKinlogCalendar />}
      {isConnected && !isKinlogRenewalAvailable && isLegacyKinlogTester && <HomeCalendar />}
    </>
  );
}

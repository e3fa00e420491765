import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { CoupleQuery$data } from '../../../__generated__/CoupleQuery.graphql';
import { analyticsHub } from '../../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../../app/analytics/clients';
import { EventKey } from '../../../app/analytics/eventNames';
import { useNewFeature } from '../../../app/flags/useNewFeature';
import { JoinLater } from '../../../app/routes/JoinLater';
import { NavigatorName, ScreenName } from '../../../app/routes/routeNames';
import { IMAGES } from '../../../ui/pictures/images';
import { PetSpace } from '../../petRoom/PetSpace';
import type { HomePopup } from '../popups/HomePopups';
import { Exhibit } from './Exhibit';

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
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isKinlogRenewalAvailable } = useNewFeature().newFeaturesAvailable;

  const openMemo = () => {
    openPopup('memo');
    analyticsHub.track({
      event: {
        key: EventKey.MEMO_DETAIL_ENTER,
        properties: {
          memo_detail_type: 'popup',
          previous_screen: ScreenName.HOME_PAGE,
          memo_type: 'memo',
        },
      },
      clients: ALL_CLIENTS,
    });
  };
  const openDiary = () => {
    openPopup('diary');
    analyticsHub.track({
      event: { key: EventKey.PETDIARY_LIST_ENTER, properties: { memo_detail_type: 'popup' } },
      clients: ALL_CLIENTS,
    });
  };
  const openCalendar = () => {
    navigation.navigate(NavigatorName.CALENDAR_STACK, { screen: ScreenName.KINLOG_TIMELINE_PAGE });
    analyticsHub.track({
      event: {
        key: EventKey.KINLOG_TAP_PAGEVIEW,
        properties: { previous_screen: 'HomeKinlogIcon', tap_type: 'TimelinePage' },
      },
      clients: ALL_CLIENTS,
    });
  };

  return (
    <>
      {diary && (
        <JoinLater load={loadDiaryBox} props={{ fragmentKey: diary, onPress: openDiary }} />
      )}
      {memo && (
        <PetSpace.OverLayer>
          <Exhibit
            source={IMAGES.MEMO_HOME_EXHIBIT}
            label={t('sp0801.memo')}
            right={65}
            scale={0.8}
            onPress={openMemo}
          />
        </PetSpace.OverLayer>
      )}
      {isConnected && isKinlogRenewalAvailable && (
        <PetSpace.OverLayer>
          <Exhibit
            source={IMAGES.CALENDAR_HOME_EXHIBIT}
            label={t('home.tabKinlog')}
            right={20}
            onPress={openCalendar}
          />
        </PetSpace.OverLayer>
      )}
    </>
  );
}

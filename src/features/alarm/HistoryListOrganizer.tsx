import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { HistoryListQuery } from '#/__generated__/HistoryListQuery.graphql';
import type { OperationEventItemsQuery } from '#/__generated__/OperationEventItemsQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { NotiInciteBanner } from '#/app/notifications/NotiInciteBanner';
import { useNotificationPermission } from '#/app/notifications/useNotificationPermission';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import type { LanguageCode } from '#/locales/i18n';
import { historyListQuery } from '#/operations/history/History';
import { operationEventItemsQuery } from '#/operations/operationEventItem/OperationEventItem';
import { BannerStrip } from '#/ui/views/BannerStrip';
import { HistorySectionList } from './HistorySectionList';
import { OperationEventItemPopup } from './OperationEventItemPopup';
import { useGift } from './useGift';
import { useHistory } from './useHistory';

const BANNER_LANGUAGES: LanguageCode[] = ['ko', 'ja', 'en'];

type Props = {
  history: PreloadedQuery<HistoryListQuery>;
  gifts: PreloadedQuery<OperationEventItemsQuery>;
};

export function HistoryListOrganizer(queries: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { isOpGiftEventItemFeature } = useNewFeature().newFeaturesAvailable;
  const notifications = useNotificationPermission({ initially: true });

  const { operationEventItems } = usePreloadedQuery<OperationEventItemsQuery>(
    operationEventItemsQuery,
    queries.gifts,
  );
  const history = useHistory(
    usePreloadedQuery<HistoryListQuery>(historyListQuery, queries.history),
  );
  const refresh = () => history.fetchHistory().catch(() => {});
  const gift = useGift({ onGone: refresh });

  useEffect(() => {
    track(EventKey.HISTORY_LIST_ENTER);
  }, []);

  const closePopup = () => {
    refresh();
    gift.hideReceived();
  };
  const hasBanner = !notifications.isGranted && BANNER_LANGUAGES.includes(coupleLocale);
  const waiting = operationEventItems?.edges.flatMap(({ node }) => node ?? []) ?? [];
  return (
    <>
      <HistorySectionList
        entries={history.entries}
        gifts={isOpGiftEventItemFeature ? waiting : []}
        hasTitles={isOpGiftEventItemFeature}
        isLoadingOlder={history.isLoadingOlder}
        hasRoomForBanner={hasBanner}
        onPressGiftItem={gift.receiveGift}
        onReachEnd={history.loadOlder}
        onPull={() => history.fetchHistory().catch(explainFailure())}
      />
      {hasBanner && (
        <BannerStrip>
          <NotiInciteBanner
            text={t('noti.inciteBanner')}
            locale={coupleLocale}
            currentScreen="AlarmListPage"
            onPressBanner={notifications.openSettings}
          />
        </BannerStrip>
      )}
      <OperationEventItemPopup
        isVisible={gift.isReceived}
        onBack={() => navigation.goBack()}
        onPressLeft={closePopup}
        onPressRight={() => {
          navigation.navigate(ScreenName.ITEM_STORAGE_PAGE);
          closePopup();
          track(EventKey.ITEM_POPUP_CONFIRM_CLICK);
        }}
      />
    </>
  );
}

/*
 * Shows the tab with the couple's questions, along with prompts for those whose notifications are
 * off. Control passes through three stages: the page tracks the visit and sets up the loading
 * boundary, LoadedList obtains a query reference, and QuestionList reads it and draws the header,
 * prompts and list. Pressing a question opens the swipe list in another navigator, starting from
 * that question.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { fetchMarked } from '#/app/graphql/environment';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { NotiInciteBanner } from '#/app/notifications/NotiInciteBanner';
import { useNotificationPermission } from '#/app/notifications/useNotificationPermission';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { qnasQuery } from '#/operations/qna/Qna';
import { QNA_FETCH_COUNT } from '#/operations/qna/questionModel';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { BannerStrip } from '#/ui/views/BannerStrip';
import { InciteNotiBoxOrganizer } from './InciteNotiBoxOrganizer';
import { QnaListContext } from './QnaListContext';

export function QnaListPage() {
  // Tracked once per mount, so returning to an already mounted tab isn't counted again.
  useEffect(() => {
    track(EventKey.QNA_LIST_TAP_PAGEVIEW);
  }, []);

  // The home page marks a list that has fallen behind.
  const isFocused = useIsFocused();
  // Runs on mount if focused and again on each return, since a tab can stay mounted while other
  // pages change its data.
  useEffect(() => {
    if (isFocused) fetchMarked();
  }, [isFocused]);

  return (
    <SuspenseOrganizer>
      <LoadedList />
    </SuspenseOrganizer>
  );
}

function LoadedList() {
  // The pull to refresh in QnaListContext uses the same variables; keep both alike so that it
  // renews the first page shown here.
  const qnas = useLoadedQuery<QnasQuery>(qnasQuery, { first: QNA_FETCH_COUNT, last: 0 });
  // Until there is a reference, nothing is drawn; usePreloadedQuery below must not be called
  // without one.
  return qnas && <QuestionList queryRef={qnas} />;
}

function QuestionList({ queryRef }: { queryRef: PreloadedQuery<QnasQuery> }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const qnas = usePreloadedQuery<QnasQuery>(qnasQuery, queryRef);
  const { isBookmarkAvailable } = useNewFeature().newFeaturesAvailable;
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const notifications = useNotificationPermission({ initially: true });
  // Without permission, each locale gets the box above the list, but only "ko" gets the banner
  // too. The same flag reserves the list's bottom padding, 90 instead of 20, so the last question
  // can scroll clear of the banner.
  const hasBanner = !notifications.isGranted && coupleLocale === 'ko';

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.LIST}
        rightIcon={isBookmarkAvailable ? ICONS.BOOKMARK : undefined}
        rightLabel={t('bookmark.mine')}
        onPressRight={() => navigation.navigate(ScreenName.QNA_BOOKMARK_LIST_PAGE)}
      />
      {!notifications.isGranted && <InciteNotiBoxOrganizer onPress={notifications.openSettings} />}
      <QnaListContext
        fragmentRef={qnas}
        hasRoomForBanner={hasBanner}
        onPressItem={(startQnaId) =>
          navigation.navigate(NavigatorName.QNA_STACK, {
            screen: ScreenName.QNA_SWIPE_LIST_PAGE,
            params: { startQnaId, isLoaded: true },
          })
        }
      />
      {hasBanner && (
        <BannerStrip>
          <NotiInciteBanner
            text={t('noti.inciteBanner')}
            locale={coupleLocale}
            currentScreen="QnAListPage"
            onPressBanner={notifications.openSettings}
          />
        </BannerStrip>
      )}
    </BackgroundImageView>
  );
}

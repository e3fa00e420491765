/*
 * Fills the header of the home page with the couple's purse and up to three icons that lead to
 * history, pet space and outfits. Which icon carries a mark is read from the Relay store through
 * useNews, which also starts a request when the page gains focus. The answer reaches the header by
 * way of the store, so the two halves of that hook belong together.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { CoupleMineralFragment$key } from '#/__generated__/CoupleMineralFragment.graphql';
import type { UserNotiDataQuery } from '#/__generated__/UserNotiDataQuery.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { MineralMainHeader } from '#/features/purse/MineralMainHeader';
import { userNotiDataQuery } from '#/operations/user/User';
import { useFirstPress } from '#/ui/hooks/useFirstPress';
import { ICONS } from '#/ui/pictures/icons';

const NEXT_PRESS_MS = 100;

type Props = { couple: CoupleMineralFragment$key };

/** What the couple owns, and where something new waits for it. */
export function HomeHeaderOrganizer({ couple }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isPetSkinAvailable } = useNewFeature().newFeaturesAvailable;
  const news = useNews();
  // Before anything is in the store, news may be missing; both marks then count as false and the
  // plain alarm icon shows.
  const hasNewHistory = news?.isNewHistory ?? false;
  const hasNewOperationEventItem = news?.hasNewOperationEventItem ?? false;
  // One guard serves both purse boxes, since both open the shop and differ only in the tab.
  const firstPress = useFirstPress(NEXT_PRESS_MS);
  const openShop = (tab: ShopPageTabName) =>
    firstPress(() => navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab })));

  return (
    <MineralMainHeader
      couple={couple}
      onPressPebbleBox={() => openShop(ShopPageTabName.STYLE)}
      onPressRubyBox={() => openShop(ShopPageTabName.MINERAL)}
      rightFirstIcon={{
        source: hasNewHistory || hasNewOperationEventItem ? ICONS.ALARM_NEW : ICONS.ALARM,
        label: t('settings.setAlarm'),
        // The page gets both marks as they stand at the press, so it can tell which of the two lit
        // up the icon; the icon itself shows only that at least one did.
        onPress: () =>
          navigation.navigate(ScreenName.HISTORY_LIST_PAGE, {
            hasNewHistory,
            hasNewOperationEventItem,
          }),
      }}
      rightSecondIcon={{
        source: news?.isNewObjetItem ? ICONS.PETSPACE_NEW : ICONS.PETSPACE,
        label: t('objet.stylePetSpaceButtonTitle'),
        onPress: () =>
          navigation.navigate(ScreenName.PET_SPACE_CUSTOM_PAGE, { previousScreen: 'HomePage' }),
      }}
      rightThirdIcon={
        isPetSkinAvailable
          ? {
              source: news?.isNewPetSkin ? ICONS.CLOTH_NEW : ICONS.CLOTH,
              label: t('home.outfits'),
              // The whole entry is left out without the pet skin feature, so this handler exists
              // only where the outfits can be opened.
              onPress: () =>
                navigation.navigate(ScreenName.PET_SKIN_CUSTOM_PAGE, {
                  prevPage: ScreenName.HOME_PAGE,
                }),
            }
          : undefined
      }
    />
  );
}

/** The marks on the icons, as the store has them; the server is asked whenever the page is opened. */
const useNews = () => {
  const environment = useRelayEnvironment();
  useFocusEffect(
    useCallback(() => {
      // useCallback keeps the effect the same between renders; without it, each render of the
      // focused page would start the request again. The empty error handler lets a failure pass
      // quietly, and the marks stay as they were.
      const request = fetchQuery<UserNotiDataQuery>(
        environment,
        userNotiDataQuery,
        {},
        { fetchPolicy: 'store-or-network' },
      ).subscribe({ error() {} });
      // Leaving the page drops a request that is still running.
      return () => request.unsubscribe();
    }, [environment]),
  );
  // Reads the store and sends nothing itself, so it renders at once and follows when the request
  // above writes its answer.
  return useLazyLoadQuery<UserNotiDataQuery>(userNotiDataQuery, {}, { fetchPolicy: 'store-only' })
    .userStatus;
};

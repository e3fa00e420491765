/*
 * Decides what becomes of an unfinished purchase that a start has found. One of the page's own
 * kind goes straight back to the caller. For a gem or premium purchase of the other kind the user
 * gets an alert, whose button opens the page that sells it and hands the purchase over as a route
 * param. The caller gets undefined then, without waiting for the press.
 */
import { navigationRef } from '#/app/routes/navigationRef';
import { NavigatorName, ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { i18n } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import type { StorePurchase } from '#/platform/purchases';

/** Product ids contain their kind in small letters. */
export const IAPProductType = { GEM: 'GEM', PREMIUM: 'PREMIUM', TEST: 'TEST' } as const;
export type IAPProductType = (typeof IAPProductType)[keyof typeof IAPProductType];

/**
 * A match anywhere in the id counts: 'app.gem_small' contains 'gem', so it is a GEM.
 */
const isOfType = ({ productId }: StorePurchase, type: IAPProductType) =>
  productId.includes(type.toLowerCase());

const openShop = (pendingPurchase: StorePurchase) =>
  navigationRef.navigate(NavigatorName.TRUNK_STACK, {
    screen: ScreenName.SHOP_PAGE,
    params: {
      tab: ShopPageTabName.MINERAL,
      prevPage: ScreenName.GOLD_PURCHASE_PAGE,
      pendingPurchase,
    },
    pop: true,
  });

const openGold = (pendingPurchase: StorePurchase) =>
  navigationRef.navigate(NavigatorName.TRUNK_STACK, {
    screen: ScreenName.GOLD_PURCHASE_PAGE,
    params: { isDiscountMode: false, prevPage: ScreenName.SHOP_PAGE, pendingPurchase },
    pop: true,
  });

/** Gives back a purchase of the wanted type. Any other is left to the page that sells its kind. */
export const processPurchaseNavigation = ({
  productType,
  purchase,
}: {
  productType: IAPProductType;
  purchase: StorePurchase;
}) => {
  if (isOfType(purchase, productType)) return purchase;
  const isGem = isOfType(purchase, 'GEM');
  // An id of neither kind brings no alert, and the caller gets undefined as well.
  if (isGem || isOfType(purchase, 'PREMIUM')) {
    const onPress = () => (isGem ? openShop : openGold)(purchase);
    Alert.alert(i18n.t('purchase.pendingPurchaseTitle'), i18n.t('purchase.pendingPurchaseDesc'), [
      { text: i18n.t('purchase.pendingPurchaseCheck'), onPress },
    ]);
  }
};

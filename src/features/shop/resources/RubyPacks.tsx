/*
 * Lists the ruby packs with their localized prices and sells them for real money. `useRubySale`
 * turns the loaded packs into a sale, and `usePurchase` runs it and returns the products, a busy
 * flag and `buy`. Pressing a card opens an offer, and confirming it closes the popup and calls
 * `buy`. When the sale reports the rubies that were bought, the completion modal opens, and its
 * confirm button calls `applyCompletedAmounts`.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { PurchaseRubyProductsQuery } from '#/__generated__/PurchaseRubyProductsQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { usePageParams } from '#/app/routes/params';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CardGrid } from '#/features/shop/CardGrid';
import { ListTitle } from '#/features/shop/ListTitle';
import { priceFacts } from '#/features/shop/purchase/trackSale';
import { usePurchase } from '#/features/shop/purchase/usePurchase';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { purchaseRubyProductsQuery } from '#/operations/purchase/Purchase';
import { Alert } from '#/platform/alert';
import {
  MineralConfirmModal,
  type MineralConfirmModalHandle,
} from '#/ui/currency/MineralConfirmModal';
import { PopupModal } from '#/ui/popups/PopupModal';
import { RUBY_PACK_CARDS, type RubyPackCardData, shopUtils } from './cards';
import { PurchaseTerms } from './PurchaseTerms';
import { RubyBuyItemCard } from './RubyBuyItemCard';
import { RubyItemOperationBox } from './RubyItemOperationBox';
import { resourceRow } from './resourceRow';
import { useHeldBack } from './useHeldBack';
import { useRubySale } from './useRubySale';
import { WaitingModal } from './WaitingModal';

/** Rubies for real money. */
export function RubyPacks({ query }: { query: PreloadedQuery<PurchaseRubyProductsQuery> }) {
  const { t } = useTranslation();
  const { rubyProducts } = usePreloadedQuery<PurchaseRubyProductsQuery>(
    purchaseRubyProductsQuery,
    query,
  );
  const { status, ruby } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  // Guards the feature twice: the sale is closed while the couple isn't connected, and pressing a
  // card then gives an alert instead of an offer.
  const isConnected = status === 'CONNECTED';
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const { holdBack, applyCompletedAmounts } = useHeldBack();

  // Remains set after the popup closes, because `closeOffer` changes only the flag. The popup
  // therefore keeps its title, picture and price until another pack is pressed.
  const [offer, setOffer] = useState<RubyPackCardData>();
  const [isOfferOpen, setIsOfferOpen] = useState(false);
  const closeOffer = () => setIsOfferOpen(false);

  const completion = useRef<MineralConfirmModalHandle>(null);
  // The rubies that the completion modal names. They come from the finished sale and not from the
  // offer, and the modal is rendered outside the offer block, so it can open even when no card has
  // been pressed.
  const [amount, setAmount] = useState(0);
  const sale = useRubySale({
    packs: rubyProducts?.edges.flatMap(({ node }) => node ?? []) ?? [],
    isClosed: !isConnected,
    holdBack,
    // This `ruby` is the amount just bought and hides the couple's balance of the same name. It is
    // stored before the modal opens, so that the modal doesn't show the amount of an earlier
    // purchase.
    onBought(ruby) {
      setAmount(ruby);
      completion.current?.open();
    },
  });
  // A pending purchase in the page parameters is passed on only if they also name the mineral tab.
  // With another tab, `usePurchase` gets undefined.
  const { tab, pendingPurchase } = usePageParams(ScreenName.SHOP_PAGE);
  const { products, isBusy, buy } = usePurchase(
    sale,
    tab === ShopPageTabName.MINERAL ? pendingPurchase : undefined,
  );

  // Tracks the request before anything is bought, so the event also counts purchases that fail
  // later. The popup closes before `buy` starts, unlike in `PebbleExchanges`, where it stays until
  // the mutation has answered.
  const buyRubyPack = (productId: string) => {
    track(EventKey.BUY_CASH_REQUEST, { product_id: productId, couple_premium: isPremiumCouple });
    closeOffer();
    buy(productId);
  };

  // Without a connected couple it stops after the alert, so no offer is set and no page view is
  // tracked.
  const openRubyPackPopup = (pack: RubyPackCardData) => {
    if (!isConnected) {
      Alert.alert('커플이 아니에요', '커플이 아니면 구매할 수 없어요.');
      return;
    }
    setOffer(pack);
    setIsOfferOpen(true);
    // The pack carries its price only as localized text, so the currency is taken from the first
    // product that names one. It is undefined as long as none does.
    const currency = products.find((product) => product.currency)?.currency;
    track(EventKey.RUBY_PURCHASE_POPUP_PAGEVIEW, priceFacts(pack.localizedPrice, currency));
  };
  // Before the first offer the amount is undefined, which does no harm because the title is used
  // only inside the offer block.
  const title = t('cashShop.gemAmount', { amount: offer?.resourceAmount });

  return (
    <>
      <ListTitle title={t('common.gem')} renderRightElement={() => <PurchaseTerms />} />
      <CardGrid style={resourceRow}>
        {RUBY_PACK_CARDS.map((item) => (
          <RubyBuyItemCard
            key={item.productId}
            data={{ ...item, localizedPrice: shopUtils.getIapProductPrice({ item, products }) }}
            onPress={openRubyPackPopup}
          />
        ))}
      </CardGrid>
      {offer && (
        <PopupModal visible={isOfferOpen} label={title} onBack={closeOffer}>
          <RubyItemOperationBox
            operation="getRuby"
            title={title}
            description={t('cashShop.gemDesc')}
            image={offer.itemImage}
            localizedPrice={offer.localizedPrice}
            isDisabled={ruby == null}
            onPressBack={closeOffer}
            onPressConfirm={() => buyRubyPack(offer.productId)}
          />
        </PopupModal>
      )}
      <WaitingModal visible={isBusy} />
      <MineralConfirmModal
        ref={completion}
        amount={amount}
        currencyUsed="ruby"
        title={t('cashShop.gemComplete')}
        description={t('cashShop.gemDesc')}
        onPressConfirm={applyCompletedAmounts}
      />
    </>
  );
}

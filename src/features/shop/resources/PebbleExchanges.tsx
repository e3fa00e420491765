/*
 * Lists the pebble cards and exchanges rubies for the amount that is picked. Pressing a card
 * stores it as the offer and opens a popup, and confirming there sends the mutation. Its updater
 * changes the Relay store and passes the same amounts to `holdBack`; on completion a last modal
 * opens, whose confirm button calls `applyCompletedAmounts`. A waiting modal is visible while the
 * mutation runs.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type PreloadedQuery,
  useFragment,
  usePreloadedQuery,
  useRelayEnvironment,
} from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { PurchasePebbleProductMutation } from '#/__generated__/PurchasePebbleProductMutation.graphql';
import type { PurchasePebbleProductsQuery } from '#/__generated__/PurchasePebbleProductsQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { refreshHome } from '#/app/session/refreshHome';
import { useCouple } from '#/app/session/useCouple';
import { CardGrid } from '#/features/shop/CardGrid';
import { ListTitle } from '#/features/shop/ListTitle';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import {
  purchasePebbleProductMutation,
  purchasePebbleProductsQuery,
} from '#/operations/purchase/Purchase';
import { purchasePebbleUpdater } from '#/operations/purchase/purchaseUpdaters';
import { Alert } from '#/platform/alert';
import {
  MineralConfirmModal,
  type MineralConfirmModalHandle,
} from '#/ui/currency/MineralConfirmModal';
import { PopupModal } from '#/ui/popups/PopupModal';
import { PEBBLE_EXCHANGE_CARDS, type PebbleExchangeCardData, shopUtils } from './cards';
import { RubyExchangeItemCard } from './RubyExchangeItemCard';
import { RubyItemOperationBox } from './RubyItemOperationBox';
import { resourceRow } from './resourceRow';
import { useHeldBack } from './useHeldBack';
import { WaitingModal } from './WaitingModal';

/** Pebbles for rubies. */
export function PebbleExchanges({ query }: { query: PreloadedQuery<PurchasePebbleProductsQuery> }) {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const products = usePreloadedQuery<PurchasePebbleProductsQuery>(
    purchasePebbleProductsQuery,
    query,
  ).pebbleProducts;
  // A missing connection gives an empty list, and an edge without a node turns into an empty array
  // that `flatMap` drops.
  const pebbleProducts = products?.edges.flatMap(({ node }) => node ?? []) ?? [];
  // The balance decides whether the offer can be confirmed: at a price of 10, a couple with 10
  // rubies may go on, while 9 or an unknown balance disables the button.
  const { ruby } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  const { holdBack, applyCompletedAmounts } = useHeldBack();
  const [exchange, isExchanging] = useMutation<PurchasePebbleProductMutation>(
    purchasePebbleProductMutation,
  );

  // The offer and its visibility are separate states. Closing only turns the flag off, so the
  // offer stays set, and the completion modal can still show its amount after the popup has gone.
  const [offer, setOffer] = useState<PebbleExchangeCardData>();
  const [isOfferOpen, setIsOfferOpen] = useState(false);
  const closeOffer = () => setIsOfferOpen(false);
  // The modal is mounted only once there is an offer, so this is null before the first card is
  // pressed. An exchange starts from an offer, which is why the modal is there by the time it is
  // opened.
  const completion = useRef<MineralConfirmModalHandle>(null);

  // Finds the product behind the card and sends its id alone. The price and the pebbles used in
  // the updater and in tracking come from that product, not from the card. An id that isn't among
  // the loaded products ends the call without a request.
  const exchangeRubies = (objectId: string) => {
    const product = pebbleProducts.find(({ id }) => id === objectId);
    if (!product) return;
    const { id, price, pebble } = product;
    exchange({
      variables: { input: { id } },
      // It means what the header shows: once that tells of the last exchange, this is the next one.
      cacheConfig: { metadata: { ruby } },
      // Both calls describe the same exchange, but `holdBack` takes signed changes: a product of 5
      // rubies for 50 pebbles gives a ruby change of -5 and a pebble change of 50.
      updater(store) {
        purchasePebbleUpdater({ store, paidRubyAmount: price, receivedPebbleAmount: pebble });
        holdBack(store, { ruby: -price, pebble });
      },
      // The offer closes before the completion modal is opened, so that the two popups don't
      // compete. Success is tracked here only, never for a failed exchange.
      onCompleted() {
        closeOffer();
        track(EventKey.RUBY_EXCHANGE_SUCCESS, { purchase_price: price });
        completion.current?.open();
      },
      // The offer closes on failure as well, so another attempt starts with a new press on a card.
      onError(error) {
        closeOffer();
        explainFailure(() =>
          Alert.alert(t('cashShop.purchaseErrorTitle'), t('cashShop.purchaseErrorDesc')),
        )(error);
        refreshHome(environment);
      },
    });
  };
  // Worked out on each render, even while there is no offer and the amount is undefined, but shown
  // only inside the block that requires an offer.
  const title = t('cashShop.pebbleAmount', { amount: offer?.amount });

  return (
    <>
      <ListTitle title={t('common.pebble')} />
      <CardGrid style={resourceRow}>
        {PEBBLE_EXCHANGE_CARDS.map((item, itemIndex) => (
          <RubyExchangeItemCard
            key={item.amount}
            data={shopUtils.getPebbleProductData({ item, itemIndex, pebbleProducts })}
            onPress={(data) => {
              // The popup is rendered only when an offer exists and is visible only when the flag
              // is set, so a press has to set both.
              setOffer(data);
              setIsOfferOpen(true);
            }}
          />
        ))}
      </CardGrid>
      {offer && (
        <>
          <PopupModal visible={isOfferOpen} label={title} onBack={closeOffer}>
            <RubyItemOperationBox
              operation="useRuby"
              title={title}
              description={t('cashShop.exchangeDesc')}
              image={offer.itemImage}
              amount={offer.exchangePrice}
              buttonText={t('cashShop.exchange')}
              isDisabled={ruby == null || ruby < offer.exchangePrice}
              onPressBack={closeOffer}
              onPressConfirm={() => exchangeRubies(offer.objectId)}
            />
          </PopupModal>
          <WaitingModal visible={isExchanging} />
          <MineralConfirmModal
            ref={completion}
            amount={offer.amount}
            currencyUsed="pebble"
            title={t('cashShop.exchangeComplete')}
            description={t('cashShop.exchangeDesc')}
            onPressConfirm={applyCompletedAmounts}
          />
        </>
      )}
    </>
  );
}

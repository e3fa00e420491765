import { useTranslation } from 'react-i18next';
import type { RecordSourceProxy } from 'relay-runtime';
import type { Product, Sale } from '#/features/shop/purchase/sell';
import { useDeliveryHelp } from '#/features/shop/purchase/useDeliveryHelp';
import { purchaseRubyProductMutation } from '#/operations/purchase/Purchase';
import { purchaseRubyUpdater } from '#/operations/purchase/purchaseUpdaters';
import { Alert } from '#/platform/alert';
import { StoreError } from '#/platform/purchases';

type RubyPack = Product & { readonly ruby: number };

type Settings = {
  packs: readonly RubyPack[];
  isClosed: boolean;
  holdBack: (store: RecordSourceProxy, amounts: { ruby: number }) => void;
  onBought: (ruby: number) => void;
};

/** Packs of rubies, as the server sells them. */
export const useRubySale = ({ packs, isClosed, holdBack, onBought }: Settings): Sale<RubyPack> => {
  const { t } = useTranslation();
  const offerHelp = useDeliveryHelp();

  const explain = (error?: unknown) => {
    const code = error instanceof StoreError ? error.code : undefined;
    if (!error || code === 'CANCELLED') return;
    const isOffline = code === 'NETWORK' || code === 'UNKNOWN';
    Alert.alert(
      t('cashShop.purchaseErrorTitle'),
      t(isOffline ? 'cashShop.networkError' : 'cashShop.purchaseErrorDesc'),
    );
    return isOffline ? undefined : 'Failed to request purchase';
  };

  return {
    productType: 'GEM',
    products: packs,
    mutation: purchaseRubyProductMutation,
    isClosed,
    updater(store, { ruby }) {
      purchaseRubyUpdater(store, ruby);
      holdBack(store, { ruby });
    },
    onFinished: ({ ruby }) => onBought(ruby),
    explain: {
      start: explain,
      verify: explain,
      grant() {
        offerHelp();
        return undefined;
      },
      finish() {
        Alert.alert(
          t('cashShop.purchaseValidationFailTitle'),
          t('cashShop.purchaseValidationFailDesc'),
        );
        return 'clearPurchase error';
      },
    },
  };
};

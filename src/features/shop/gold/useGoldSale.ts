import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import { askAnew } from '#/app/graphql/refresh';
import { premiumUtil } from '#/app/session/premiumUtil';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { refreshBag } from '#/features/items/refreshBag';
import type { Product, Sale } from '#/features/shop/purchase/sell';
import { coupleQuery } from '#/operations/couple/Couple';
import { goldIn } from '#/operations/couple/goldIn';
import { purchaseMembershipProductMutation } from '#/operations/purchase/Purchase';
import { Alert } from '#/platform/alert';
import { RUBY_PACKS } from '#/rules';

const explainAs = (report: string) => (error?: unknown) => {
  Alert.alert(
    '아이템 구매 통신 오류',
    '아이템이 지급되었는지 확인하고 다시 한번 구매를 시도해 주세요.',
  );
  return error ? report : undefined;
};

class GoldOwnedError extends Error {}

/** Gold for the couple, as the server sells it. */
export const useGoldSale = (membership: Product): Sale<Product> => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const { isPremiumCouple, setIsPremiumCouple } = useGlobalStore();
  const explainStart = explainAs('startPurchase error');
  const tellOwned = (message?: string) => Alert.alert(t('sp0801.pairloPremium'), message);
  /** This phone may not know yet of gold that the partner has bought, or that was granted before. */
  const askForGold = () => askAnew(environment, coupleQuery).toPromise();

  return {
    productType: 'PREMIUM',
    products: [membership],
    mutation: purchaseMembershipProductMutation,
    isClosed: isPremiumCouple,
    async beforePayment() {
      await askForGold();
      if (!premiumUtil.checkPremiumCouple(goldIn(environment).deadline)) return;
      setIsPremiumCouple(true);
      throw new GoldOwnedError();
    },
    async onGranted(isNew) {
      // It brings a ticket.
      refreshBag(environment);
      if (isNew) setIsPremiumCouple(true);
      else await askForGold();
      // Both have paid at once.
      if (goldIn(environment).isFromPartner)
        tellOwned(t('trouble.paidTwice', { amount: RUBY_PACKS.gem_pack_large }));
    },
    explain: {
      start(error) {
        if (!(error instanceof GoldOwnedError)) return explainStart(error);
        tellOwned();
        return undefined;
      },
      verify: explainAs('Purchase verification error'),
      grant: explainAs('commitPurchaseMembershipMutation'),
      finish() {
        Alert.alert(t('sp1001.alertPurchaseFailed'));
        return 'clearPurchase error';
      },
    },
  };
};

import { useTranslation } from 'react-i18next';
import { useRelayEnvironment } from 'react-relay';
import { askAnew } from '#/app/graphql/refresh';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import type { Product, Sale } from '#/features/shop/purchase/sell';
import { coupleQuery } from '#/operations/couple/Couple';
import { purchaseMembershipProductMutation } from '#/operations/purchase/Purchase';
import { Alert } from '#/platform/alert';

const explainAs = (report: string) => (error?: unknown) => {
  Alert.alert(
    '아이템 구매 통신 오류',
    '아이템이 지급되었는지 확인하고 다시 한번 구매를 시도해 주세요.',
  );
  return error ? report : undefined;
};

/** Gold for the couple, as the server sells it. */
export const useGoldSale = (membership: Product): Sale<Product> => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const setIsPremiumCouple = useGlobalStore((state) => state.setIsPremiumCouple);
  return {
    productType: 'PREMIUM',
    products: [membership],
    mutation: purchaseMembershipProductMutation,
    // This phone may not know yet of gold that was granted before. It must before anybody can pay again.
    onGranted: (isNew) =>
      isNew ? setIsPremiumCouple(true) : askAnew(environment, coupleQuery).toPromise(),
    explain: {
      start: explainAs('startPurchase error'),
      verify: explainAs('Purchase verification error'),
      grant: explainAs('commitPurchaseMembershipMutation'),
      finish() {
        Alert.alert(t('sp1001.alertPurchaseFailed'));
        return 'clearPurchase error';
      },
    },
  };
};

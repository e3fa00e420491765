/*
 * Builds a function that shows an alert about an undelivered purchase and returns a promise for
 * the moment the user is through with it. The hook reads the couple and the language while
 * rendering, so that the function can be called later, outside a render. useInAppPurchase awaits
 * it before it goes on to buy or resume, which keeps a new payment from starting behind the alert.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { supportMail } from '#/features/support/supportMail';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { Alert } from '#/platform/alert';

/** For users who have paid and got nothing so far. Settles once they have closed it, or their mail to support. */
export const useDeliveryHelp = () => {
  const { t } = useTranslation();
  const coupleInfoLocale = useGlobalStore((state) => state.coupleLocale);
  const couple = useCouple();
  const { uniqueCode } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { me } = useFragment<Couple_MeAndPartnerFragment$key>(couple_MeAndPartnerFragment, couple);

  const contactSupport = () =>
    supportMail.contactSupport({
      category: 'IAP',
      username: getNickname(me),
      userCreatedAt: me.createdAt,
      coupleCode: uniqueCode ?? '-',
      coupleInfoLocale,
    });
  // Closing resolves at once. Contact resolves with the result of contactSupport, so if that is a
  // promise, the outer one waits for it and also takes over its rejection.
  return () =>
    new Promise<void>((resolve) =>
      Alert.alert(
        t('cashShop.purchaseValidationFailTitle'),
        t('cashShop.purchaseValidationFailDesc'),
        [
          { text: t('common.close'), onPress: resolve },
          { text: t('common.contact'), onPress: () => resolve(contactSupport()) },
        ],
      ),
    );
};

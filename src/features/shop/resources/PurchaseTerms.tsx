/*
 * An info button that opens a popup with the purchase disclaimer, from which the reader can go on
 * to a FAQ page. The page is chosen by the locale of the couple, while the texts of the popup come
 * from the app's translations.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { useCouple } from '#/app/session/useCouple';
import { LATIN_LANGUAGES } from '#/locales/i18n';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { openLink } from '#/platform/links';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { PopupBoxBasic } from '#/ui/popups/PopupBoxBasic';
import { PopupModal } from '#/ui/popups/PopupModal';

/** Whose the currencies are, and what can be refunded. */
export function PurchaseTerms() {
  const { t } = useTranslation();
  const { locale } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  // Only this state decides whether the popup is visible. Following the FAQ link leaves it
  // unchanged, so the popup is still open afterwards.
  const [isOpen, setIsOpen] = useState(false);
  const title = t('purchase.disclaimerTitle');

  const handlePurchaseFAQ = () => {
    const { ja, en, ko } = EXTERNAL_LINK.PURCHASE_FAQ;
    // Japanese is settled first. Otherwise the locale is lowercased for the lookup, so 'EN' is
    // searched as 'en'. A locale that is missing or in the list leads to the English page, and
    // whatever remains leads to the Korean one.
    if (locale === 'JA') openLink(ja);
    else openLink(!locale || LATIN_LANGUAGES.includes(locale.toLowerCase()) ? en : ko);
  };

  return (
    <>
      <IconButton source={ICONS.INFO} aria-label={title} onPress={() => setIsOpen(!isOpen)} />
      <PopupModal visible={isOpen} label={title} onBack={() => setIsOpen(false)}>
        <PopupBoxBasic
          title={title}
          description={t('cashShop.disclaimerDesc')}
          leftButtonTitle={t('common.close')}
          onPressLeft={() => setIsOpen(false)}
          rightButtonText={t('notice.noticeDetail')}
          onPressRight={handlePurchaseFAQ}
        />
      </PopupModal>
    </>
  );
}

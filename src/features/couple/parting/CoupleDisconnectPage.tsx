/*
 * Fills the parting template with the texts and analytics for disconnecting from the partner. The
 * recovery period depends on whether the couple is premium and is written into the consequences,
 * which appear both on the page and in the final alert.
 */
import { useTranslation } from 'react-i18next';
import { EventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, track } from '#/app/analytics/track';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { BASIC_RECOVERY_PERIOD, PREMIUM_RECOVERY_PERIOD } from '#/rules';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { PartingTemplate } from './PartingTemplate';

/**
 * Runs once the parting has gone through. The date is stored as a number, so 31 January 2024
 * becomes 20240131. It is set before the event is tracked, so the property is already in place by
 * then.
 */
const tellParting = () => {
  const today = Number(dateTimeUtils.formatDateToPlainDateString(new Date()));
  setUserProperty(UserCustomProperty.COUPLE_DISCONNECT_DATE, today);
  track(EventKey.COUPLE_DISCONNECT_SUCCESS);
};

/** Leaves the partner. */
export function CoupleDisconnectPage() {
  const { t } = useTranslation();
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const recoveryPeriod = isPremiumCouple ? PREMIUM_RECOVERY_PERIOD : BASIC_RECOVERY_PERIOD;
  const title = t('couple.coupleDisconnectTitle');
  const consequences = t('couple.coupleDisconnectBody', { recoveryPeriod });
  return (
    <PartingTemplate
      headerTitle={title}
      question={t('couple.coupleDisconnectWarning')}
      text={consequences}
      textVariant="body1Bold"
      buttonTitle={t('couple.coupleDisconnectConfirm')}
      alert={{ title, message: consequences }}
      enterEvent={EventKey.COUPLE_DISCONNECT_ENTER}
      onParted={tellParting}
    />
  );
}

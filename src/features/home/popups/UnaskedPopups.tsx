/*
 * Mounts the popups that open on their own conditions: the exit question, the tracking
 * explanation, the dormant tutorial and the marketing offer. The permission run supplies two of
 * these conditions and the dormancy passed in supplies another. Besides, it reports the view of
 * the home page to analytics.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AirbridgeStandardEventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, trackAttribution } from '#/app/analytics/track';
import { DormantTutorialPopup } from '#/features/dormant/DormantTutorialPopup';
import type { Dormancy } from '#/features/dormant/useDormantStatus';
import { getTimeZone } from '#/platform/timeZone';
import { PopupModal } from '#/ui/popups/PopupModal';
import { AttBox } from './AttBox';
import { ExitQuestion } from './ExitQuestion';
import { MarketingOffer, type MarketingOfferProps } from './MarketingOffer';
import { usePermissionRun } from './usePermissionRun';

export type UnaskedPopupsProps = MarketingOfferProps & {
  /** As the server knows it. */
  fcmToken: string;
  dormancy: Dormancy;
};

/** What lies over the home page without a press on it. */
export function UnaskedPopups({ fcmToken, dormancy, marketingFacts }: UnaskedPopupsProps) {
  const { t } = useTranslation();
  const { isNotificationAllowed, needsExplanation, confirmExplanation } =
    usePermissionRun(fcmToken);
  // Another page may lie over home while home stays mounted; the tutorial must not show on top of
  // that one.
  const isInSight = useIsFocused();
  const { isPetDormant } = dormancy.dormantStatus;
  // Runs on mount and again when the pet falls dormant or wakes, so such a change sends the viewed
  // event once more.
  useEffect(() => tellHomeViewed(isPetDormant), [isPetDormant]);

  // The offer is not just hidden but left unmounted until notifications are allowed and the phone
  // is in the Seoul time zone, so its request isn't sent before that.
  return (
    <>
      <ExitQuestion />
      <PopupModal visible={needsExplanation} label={t('att.attTitle')}>
        <AttBox onPressConfirm={confirmExplanation} />
      </PopupModal>
      <DormantTutorialPopup
        isVisible={dormancy.isDormantTutorialVisible && isInSight}
        onPress={dormancy.handleDormantTutorialPress}
      />
      {isNotificationAllowed && getTimeZone() === 'Asia/Seoul' && (
        <MarketingOffer marketingFacts={marketingFacts} />
      )}
    </>
  );
}

/**
 * The property goes first, so that it is up to date when the event is sent.
 */
const tellHomeViewed = (isPetDormant: boolean) => {
  setUserProperty(UserCustomProperty.DORMANT, isPetDormant);
  trackAttribution(AirbridgeStandardEventKey.ECOMMERCE_HOME_VIEWED);
};

/*
 * Offers the user a rewarded ad in a popup and connects useRewardedAd with the parent's callbacks.
 * Watching starts the ad, and the hook reports the reward and the closing; the parent owns the
 * visibility and has to react to onClose.
 */
import { useTranslation } from 'react-i18next';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { useRewardedAd } from '#/features/ads/useRewardedAd';
import { ICONS } from '#/ui/pictures/icons';
import { PopupView } from '#/ui/popups/PopupView';
import { SelectPopupBox } from '#/ui/popups/SelectPopupBox';

const AD_PROPERTIES = { ad_type: 'voluntary', previous_screen: 'input_qna' };

type Props = {
  visible: boolean;
  onClose: () => void;
  onRewarded: () => void;
};

/** Twice the letters for an ad. */
export function LongerAnswerOffer({ visible, onClose, onRewarded }: Props) {
  const { t } = useTranslation();
  // The hook runs whether or not the popup is visible. Its standIn is rendered beside the popup
  // rather than inside it, so hiding the popup doesn't take it away.
  const { watch, cancel, isLoading, standIn } = useRewardedAd({
    adId: ADMOB_ID.ANSWER_REWARDED_ID,
    properties: AD_PROPERTIES,
    onRewarded,
    onClosed: onClose,
  });

  // Two sides have to know: cancel tells the hook, onClose tells the parent, which hides the
  // popup.
  const onPressCancel = () => {
    cancel();
    onClose();
  };
  // Counts the press on the button, whether or not a reward follows.
  const onPressWatch = () => {
    watch();
    trackAttribution(AirbridgeStandardEventKey.AD_CLICK, { action: 'qna_reward' });
  };

  return (
    <>
      <PopupView visible={visible} label={t('sp0307.answerRewardedAdTitle')}>
        <SelectPopupBox
          title={t('sp0307.answerRewardedAdTitle')}
          description={t('sp0307.answerRewardedAdDescription')}
          leftButtonTitle={t('common.cancel')}
          onPressLeft={onPressCancel}
          rightButtonTitle={t('sp0307.answerRewardedAdRightButtonText')}
          icon={ICONS.AD1}
          isLoading={isLoading}
          isDisabled={isLoading}
          onPressRight={onPressWatch}
        />
      </PopupView>
      {standIn}
    </>
  );
}

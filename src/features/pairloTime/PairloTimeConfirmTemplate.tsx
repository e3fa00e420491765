/*
 * Shows the chosen time with a word of caution and asks before anything is sent. Two flags open
 * the two popups: one asks whether to set the time and then calls onPressSetting, the other
 * announces that the choice is given up and then calls onPressLeave. The request itself, its
 * failure and the turn to the next step belong to the parent. The arrow in the header only goes
 * back to the choice.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '#/ui/buttons/Button';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { PopupView } from '#/ui/popups/PopupView';
import { SelectPopupBox } from '#/ui/popups/SelectPopupBox';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { ChosenTime } from './ChosenTime';
import { PairloTimeBaseModal } from './PairloTimeBaseModal';
import { usePairloTimeStore } from './usePairloTimeStore';

type Props = {
  onPressSetting: () => void;
  onPressLeave: () => void;
  onPressBack: () => void;
  /**
   * Present when an existing time is being changed. Here it only picks the header's title.
   */
  ticketId?: string;
};

/** Asks once more, since there is no way back. */
export function PairloTimeConfirmTemplate({
  onPressSetting,
  onPressLeave,
  onPressBack,
  ticketId,
}: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // The chosen time in the form that the popup's text takes in. The choice itself, which gets
  // sent, is read from the store by the parent.
  const pairloTime = usePairloTimeStore((state) => state.selectedLocalTime);
  const [isConfirming, setIsConfirming] = useState(false);
  // Once this is true, the step can no longer be resumed: the button of that popup and the phone's
  // back button both end in leave.
  const [isCancelling, setIsCancelling] = useState(false);

  // Closes the popup before the page goes, so that it does not stay open above the screen that
  // comes next.
  const leave = () => {
    setIsCancelling(false);
    onPressLeave();
  };

  return (
    <>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.page}>
        <SubHeader
          title={t(ticketId ? 'sp0307.ticketModeHeaderTitle' : 'sp0307.headerTitle')}
          leftIcon={ICONS.BACK}
          onPressLeft={onPressBack}
        />
        <View style={styles.time}>
          <Typography variant="title1Bold" role="heading">
            {t('pairloTime.confirmTitle')}
          </Typography>
          <ChosenTime />
        </View>
        <Typography variant="body3Bold" style={[styles.caution, { color: colors.red200 }]}>
          {t('pairloTime.caution')}
        </Typography>
        <ButtonPair
          width={140}
          textVariant="body3Bold"
          left={{ title: t('sp0310.buttonCancel'), onPress: () => setIsCancelling(true) }}
          right={{ title: t('pairloTime.pickTimeButton'), onPress: () => setIsConfirming(true) }}
        />
      </SafeAreaView>

      <PopupView visible={isConfirming} label={t('pairloTime.confirmPopupTitle')}>
        <SelectPopupBox
          title={t('pairloTime.confirmPopupTitle')}
          description={t('pairloTime.confirmPopupDesc', { pairloTime })}
          leftButtonTitle={t('common.back')}
          onPressLeft={() => setIsConfirming(false)}
          rightButtonTitle={t('pairloTime.confirmButton')}
          onPressRight={() => {
            // The popup closes without waiting for the request. After a failure the user is
            // therefore back on this step, with the choice kept, and can open the popup for
            // another try. The new state only shows with the next render, so a second quick press
            // can still arrive here.
            setIsConfirming(false);
            onPressSetting();
          }}
        />
      </PopupView>
      <PairloTimeBaseModal
        isOpen={isCancelling}
        label={t('pairloTime.cancelPopupTitle')}
        onClose={leave}
      >
        <Typography variant="body1Bold" role="heading">
          {t('pairloTime.cancelPopupTitle')}
        </Typography>
        <Typography variant="body2Regular" style={styles.cancelText}>
          {t('pairloTime.cancelPopupText')}
        </Typography>
        <Button title={t('common.confirm')} width={270} onPress={leave} />
      </PairloTimeBaseModal>
    </>
  );
}

/**
 * The part with the time takes the free height, so the caution and the buttons stay together at
 * the bottom.
 */
const styles = {
  page: { flex: 1, alignItems: 'center', paddingBottom: 54 },
  time: { flexGrow: 1, justifyContent: 'center', gap: 80 },
  caution: { marginBottom: 22 },
  cancelText: { marginTop: 10, marginBottom: 22 },
} as const;

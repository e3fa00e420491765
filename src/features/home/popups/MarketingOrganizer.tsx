/*
 * Shows a sheet that slides up from below and switches the user's marketing agreement. A parent
 * opens it through the ref; from then on the sheet keeps its own visibility. Of its two buttons
 * one sends the mutation and the other merely closes, and isAgreementGiven decides which is which.
 * When the server has answered, the result goes to storage, a snackbar and analytics.
 */
import { format } from 'date-fns/format';
import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UserUpdateAgreementMutation } from '#/__generated__/UserUpdateAgreementMutation.graphql';
import { EventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import { userUpdateAgreementMutation } from '#/operations/user/User';
import { showSnackbar } from '#/platform/snackbar';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { TextButton } from '#/ui/buttons/TextButton';
import { APP_MAX_WIDTH, DEFAULT_INSET_BOTTOM, POPUP_MARGIN_VALUE } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/images';
import { ConfirmImagePopupBox } from '#/ui/popups/ConfirmImagePopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

const ABOVE = { transform: [{ translateY: 0 }] };
/**
 * Further down than the card's minimum height of 400, so that a card of that height starts below
 * its resting place by more than its own length.
 */
const BELOW = { transform: [{ translateY: 450 }] };
const RISE = { from: BELOW, to: ABOVE };
const SINK = { from: ABOVE, to: BELOW };

export type MarketingOrganizerHandle = { open: () => void; close: () => void };

type Props = {
  ref?: Ref<MarketingOrganizerHandle>;
  /** Then the quiet button withdraws it. */
  isAgreementGiven?: boolean;
  /** For analytics. */
  currentScreen: string;
};

/** The sheet that asks whether Pairlo may send news and offers. */
export function MarketingOrganizer({ ref, isAgreementGiven = false, currentScreen }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const { bottom } = useSafeAreaInsets();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const [isVisible, setIsVisible] = useState(false);
  const [updateAgreement] = useMutation<UserUpdateAgreementMutation>(userUpdateAgreementMutation);

  const close = () => setIsVisible(false);
  // Without a dependency list the handle is rebuilt on each render, which is harmless, as both
  // functions do nothing but set state.
  useImperativeHandle(ref, () => ({ open: () => setIsVisible(true), close }));

  // The input names the kind of agreement but no wanted value, so this is a switch and not a "set
  // to yes". Its outcome has to be read from the answer; isAgreementGiven must match what the
  // server holds, or the button does the opposite of what it says.
  const switchAgreement = () => {
    // Closes at once, without waiting for the server. A failure is therefore reported with the
    // sheet already gone, and the user has to open it again for another try.
    close();
    updateAgreement({
      variables: { input: { agreementType: 'MARKETING' } },
      onCompleted({ updateUserAgreement_240423: answer }) {
        const subset = answer?.user?.subset;
        // A missing user or a subset that isn't active gives false, so the snackbar and analytics
        // then report the agreement as off.
        const agreement =
          subset?.__typename === 'ActiveUserSubset' && subset.agreement.isMarketingAgreementAllowed;
        // One moment serves both the stored day and the date in the snackbar, so they can't fall
        // on different sides of midnight.
        const now = new Date();
        const today = dateTimeUtils.formatDateToPlainDateString(now);
        // The same key that MarketingOffer reads for its verdict. Writing it here makes a switch
        // from any screen count as the last request; after a failed mutation it stays as it was.
        keyValueStorage.set(STORAGE.LAST_AGREEMENT_REQUEST_DATE, today);
        showSnackbar({
          text: t(
            agreement ? 'marketingConsent.agreementEnable' : 'marketingConsent.agreementDisable',
            { todayDate: format(now, 'PPP', { locale: DATE_LOCALE_CODES[coupleLocale] }) },
          ),
          duration: 'long',
        });
        // Set before the event is tracked, so that the property already holds the new value when
        // the event goes out.
        setUserProperty(UserCustomProperty.MARKETING_AGREEMENT, agreement);
        track(EventKey.MARKETING_AGREEMENT_SUCCESS, {
          mkt_type: 'day',
          agreement,
          current_screen: currentScreen,
          date: today,
        });
      },
      onError: explainFailure(),
    });
  };

  // With isAgreementGiven false the large button switches and the quiet one closes; with true they
  // trade places, so that the prominent choice keeps the agreement in both cases. A bottom inset
  // of 0 counts as none and gives way to the default, which keeps the card off the screen's edge.
  return (
    <PopupModal visible={isVisible} label={t('marketingConsent.popupTitle')} isWide>
      <Animated.View
        style={[
          styles.screen,
          { paddingBottom: bottom || DEFAULT_INSET_BOTTOM },
          { animationName: isVisible ? RISE : SINK, animationDuration: 300 },
        ]}
      >
        <ConfirmImagePopupBox
          source={IMAGES.MARKETING_EXAMPLE}
          title={t('marketingConsent.popupTitle')}
          description={t('marketingConsent.popupDesc')}
          buttonTitle={t('marketingConsent.popupButton')}
          onPressConfirm={isAgreementGiven ? close : switchAgreement}
          renderTextButton={() => (
            <TextButton
              title={t('marketingConsent.popupTextButton')}
              textVariant="body1Regular"
              onPress={isAgreementGiven ? switchAgreement : close}
              style={styles.textButton}
            />
          )}
          style={[styles.card, { backgroundColor: colors.mono200 }]}
          styles={{ image: styles.picture }}
        />
      </Animated.View>
    </PopupModal>
  );
}

/**
 * The screen fills the popup and pushes its content to the end, which is what makes the card rest
 * at the bottom. The picture is as wide as the card may become, 355.
 */
const styles = {
  screen: {
    flex: 1,
    width: '100%',
    maxWidth: APP_MAX_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: POPUP_MARGIN_VALUE,
  },
  card: { minHeight: 400, maxWidth: 355, borderRadius: 15 },
  picture: { width: 355, height: 150 },
  textButton: { marginTop: 15 },
} as const;

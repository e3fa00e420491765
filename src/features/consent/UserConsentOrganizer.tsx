/*
 * Runs the consent request from its opening to the user's answer. A parent opens it through the
 * ref; confirming starts the form of `useConsentForm`, whose outcome either closes everything or
 * lays a refusal popup over the request. From that popup the way leads back to the form or, for a
 * signed-in user, to signing out. `isShown` and `isRefused` hold the whole state, and the popup
 * sits inside the modal, so it shows only over an open request.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { explainFailure } from '#/app/errors/explainFailure';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useLogout } from '#/app/session/useLogout';
import { crashReporter } from '#/platform/crashReporter';
import { LoadingView } from '#/ui/loading/LoadingView';
import { GDPR_REQUIREMENT } from '#/ui/pictures/byLanguage';
import { ConfirmImagePopupBox } from '#/ui/popups/ConfirmImagePopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { PopupView } from '#/ui/popups/PopupView';
import { SelectPopupBox } from '#/ui/popups/SelectPopupBox';
import { ConsentRequest } from './ConsentRequest';
import { useConsentForm } from './useConsentForm';

export type UserConsentHandle = { open: () => void };

type Props = {
  /** Only a signed-in user can close the request, or sign out from it. */
  userStatus: 'loggedIn' | 'loggedOut';
  ref: Ref<UserConsentHandle>;
};

/** Covers the app, once opened, until the user lets ads store and read information on the phone. */
export function UserConsentOrganizer({ userStatus, ref }: Props) {
  const { t } = useTranslation();
  const language = useGlobalStore((state) => state.coupleLocale);
  const [isShown, setIsShown] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const [logout, isSigningOut] = useLogout();
  // The empty list keeps one handle for the component's life. That is enough, as `open` uses
  // nothing but a state setter, which React keeps the same between renders.
  useImperativeHandle(ref, () => ({ open: () => setIsShown(true) }), []);

  // Resets the refusal as well, else the next `open` would start with the popup already up.
  const close = () => {
    setIsRefused(false);
    setIsShown(false);
  };
  const [handleDisplayConsentForm, isBusy] = useConsentForm({
    onAllow: close,
    // The request stays open beneath the popup, so cancelling the popup has something to return
    // to.
    onRefuse: () => setIsRefused(true),
    // Else nobody could sign in. The next start asks again.
    onMissing: close,
  });
  // Takes the popup away before the form is asked for again; another refusal puts it back.
  const handlePressCancel = () => {
    setIsRefused(false);
    handleDisplayConsentForm();
  };
  // Closes only after `logout` has succeeded. When it fails, the request and the popup stay, so
  // the user can try again or go back to the form.
  const signOut = async () => {
    try {
      await logout();
      close();
    } catch (failure) {
      const error = new Error('Error during logging out');
      crashReporter.captureException({ error, extra: failure });
      explainFailure()(failure as Error);
    }
  };

  const isLoggedIn = userStatus === 'loggedIn';
  // Left undefined for a signed-out user, which takes away the close button in `ConsentRequest`
  // and the modal's `onBack` together.
  const onClose = isLoggedIn ? close : undefined;
  const picture = GDPR_REQUIREMENT[language];
  return (
    <PopupModal visible={isShown} label={t('consent.title')} onBack={onClose} isWide>
      <ConsentRequest isBusy={isBusy} onConfirm={handleDisplayConsentForm} onClose={onClose} />
      <PopupView
        visible={isRefused}
        label={t(isLoggedIn ? 'consent.settingsPopupTitle' : 'consent.landingPopupTitle')}
      >
        {isLoggedIn ? (
          <SelectPopupBox
            title={t('consent.settingsPopupTitle')}
            description={t('consent.settingsPopupDesc')}
            source={picture}
            leftButtonTitle={t('common.cancel')}
            onPressLeft={handlePressCancel}
            rightButtonTitle={t('logout.title')}
            onPressRight={signOut}
            styles={{ image: styles.settingsPicture }}
          />
        ) : (
          <ConfirmImagePopupBox
            title={t('consent.landingPopupTitle')}
            description={t('consent.landingPopupDesc')}
            source={picture}
            isLoading={isBusy}
            onPressConfirm={handlePressCancel}
            styles={{ image: styles.landingPicture }}
          />
        )}
      </PopupView>
      <LoadingView visible={isSigningOut} />
    </PopupModal>
  );
}

const styles = {
  settingsPicture: { width: '100%', height: 230 },
  landingPicture: { width: 315, height: 230 },
} as const;

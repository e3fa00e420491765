/*
 * Shows the ads consent form and turns its end into one of three outcomes. It first asks whether a
 * form is available, shows it, and then reads the user's choices, since the form's own result
 * isn't used.
 */
import { useRef, useState } from 'react';
import { errorUtils } from '#/app/errors/errorUtils';
import { consentService } from './consentService';

type Outcomes = {
  onAllow: () => void;
  onRefuse: () => void;
  /** There was no form to show. */
  onMissing: () => void;
};

/** `[showForm, isBusy]`: one form at a time. */
export const useConsentForm = ({ onAllow, onRefuse, onMissing }: Outcomes) => {
  const [isBusy, setIsBusy] = useState(false);
  // Stops a second press at once, where `isBusy` would change only with the next render.
  const isUnderWay = useRef(false);

  const checkForRequiredConsent = async () => {
    try {
      const choices = await consentService.AdMobGetUserChoices();
      if (choices.storeAndAccessInformationOnDevice) onAllow();
      else onRefuse();
    } catch (error) {
      // Calls neither outcome, so the caller's request stays as it is and the form can be asked
      // for again.
      errorUtils.capture({ error, message: 'Ads consent user choices error' });
    }
  };

  const handleDisplayConsentForm = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsBusy(true);
    try {
      const { isConsentFormAvailable } = await consentService.AdMobRequestInfoUpdate();
      if (isConsentFormAvailable) {
        await consentService.AdMobDisplayConsentForm();
        await checkForRequiredConsent();
      } else onMissing();
    } catch (error) {
      errorUtils.capture({ error, message: 'Ads consent request info error' });
      onMissing();
    }
    isUnderWay.current = false;
    setIsBusy(false);
  };

  return [handleDisplayConsentForm, isBusy] as const;
};

import { useEffect, useRef, useState } from 'react';
import { crashReporter } from '#/platform/crashReporter';
import { consentService } from './consentService';
import { type UserConsentHandle, UserConsentOrganizer } from './UserConsentOrganizer';

type Ask = () => Promise<boolean>;

const isAllowed = async () =>
  (await consentService.AdMobGetUserChoices()).storeAndAccessInformationOnDevice;

const isNeededToSignIn: Ask = async () => {
  const { canRequestAds, status } = await consentService.AdMobRequestInfoUpdate();
  if (!(await consentService.AdMobCheckGdprApply())) return false;
  return (!canRequestAds && status !== 'OBTAINED') || !(await isAllowed());
};

/** Milder: a user who has answered and gets ads isn't asked once more. */
const isNeededInside: Ask = async () => {
  const { canRequestAds, status } = await consentService.AdMobRequestInfoUpdate();
  if (!(await consentService.AdMobCheckGdprApply())) return false;
  return !(canRequestAds && status === 'OBTAINED') && !(await isAllowed());
};

/** Opens the request once, where consent is needed, as soon as the user comes to where it is due. */
const useCheck = (ask: Ask, isDue: boolean) => {
  const request = useRef<UserConsentHandle>(null);
  const [isNeeded, setIsNeeded] = useState(false);
  useEffect(() => {
    if (!isNeeded || !isDue) return;
    request.current?.open();
    setIsNeeded(false);
  }, [isNeeded, isDue]);
  useEffect(() => {
    const check = async () => setIsNeeded(await ask());
    check().catch((failure) => {
      const error = new Error('Error when checking user GDPR status');
      crashReporter.captureException({ error, extra: failure });
    });
  }, [ask]);
  return request;
};

export function SignedInConsentCheck() {
  return <UserConsentOrganizer ref={useCheck(isNeededInside, true)} userStatus="loggedIn" />;
}

/** Asks while the slides are read, so that the request comes before the buttons to sign in. */
export function LandingConsentCheck({ isSigningIn }: { isSigningIn: boolean }) {
  const request = useCheck(isNeededToSignIn, isSigningIn);
  return <UserConsentOrganizer ref={request} userStatus="loggedOut" />;
}

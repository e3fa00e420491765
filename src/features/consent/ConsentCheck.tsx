import { useEffect, useRef } from 'react';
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

/** Milder: whoever has answered and gets ads isn't asked once more. */
const isNeededInside: Ask = async () => {
  const { canRequestAds, status } = await consentService.AdMobRequestInfoUpdate();
  if (!(await consentService.AdMobCheckGdprApply())) return false;
  return !(canRequestAds && status === 'OBTAINED') && !(await isAllowed());
};

/** Opens the request where consent is needed. */
const useCheck = (isNeeded: Ask) => {
  const request = useRef<UserConsentHandle>(null);
  useEffect(() => {
    const check = async () => {
      if (await isNeeded()) request.current?.open();
    };
    check().catch((failure) => {
      const error = new Error('Error when checking user GDPR status');
      crashReporter.captureException({ error, extra: failure });
    });
  }, [isNeeded]);
  return request;
};

export function SignedInConsentCheck() {
  return <UserConsentOrganizer ref={useCheck(isNeededInside)} userStatus="loggedIn" />;
}

export function LandingConsentCheck() {
  return <UserConsentOrganizer ref={useCheck(isNeededToSignIn)} userStatus="loggedOut" />;
}

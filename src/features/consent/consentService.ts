import { consent } from '#/platform/consent';

/** What the user lets ads do, where the GDPR applies. Every failure reaches the caller. */
export const consentService = {
  AdMobRequestInfoUpdate: () =>
    consent.requestInfoUpdate({ debugGeography: 'EEA', testDeviceIdentifiers: [] }),
  AdMobDisplayConsentForm: consent.showForm,
  AdMobGetUserChoices: consent.getUserChoices,
  AdMobGetConsentInfo: consent.getInfo,
  AdMobPresentOptionsForm: consent.showPrivacyOptionsForm,
  AdMobCheckGdprApply: consent.isGdprApplicable,
  AdMobReset() {
    consent.reset();
  },
};

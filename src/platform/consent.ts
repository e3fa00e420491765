import { showActionSheet } from './actionSheet';
import { settingsRead } from './settings';
import { words } from './standIn/words';

export type ConsentInfo = {
  canRequestAds: boolean;
  status: 'NOT_REQUIRED' | 'REQUIRED' | 'OBTAINED';
  isConsentFormAvailable: boolean;
};

let given: boolean | undefined;

const getInfo = async (): Promise<ConsentInfo> => {
  const { consent } = await settingsRead;
  const status = consent === 'REQUIRED' && given !== undefined ? 'OBTAINED' : consent;
  return {
    status,
    canRequestAds: status !== 'REQUIRED',
    isConsentFormAvailable: consent !== 'NOT_REQUIRED',
  };
};

const showForm = () =>
  new Promise<void>((resolve) =>
    showActionSheet(
      {
        title: words.adConsent,
        message: words.mayStore,
        options: [words.consent, words.refuseConsent],
      },
      (index) => {
        given = index === 0;
        resolve();
      },
    ),
  );

export const consent = {
  requestInfoUpdate: getInfo,
  getInfo,
  showForm,
  showPrivacyOptionsForm: showForm,
  isGdprApplicable: async (): Promise<boolean> => (await settingsRead).consent !== 'NOT_REQUIRED',
  getUserChoices: async (): Promise<{ storeAndAccessInformationOnDevice: boolean }> => ({
    storeAndAccessInformationOnDevice: given ?? (await settingsRead).consent === 'OBTAINED',
  }),
  reset() {
    given = undefined;
  },
};

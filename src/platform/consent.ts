import { showActionSheet } from './actionSheet';
import { phoneStorage } from './phoneStorage';
import { readSettings } from './settings';
import { words } from './standIn/words';

export type ConsentInfo = {
  canRequestAds: boolean;
  status: 'NOT_REQUIRED' | 'REQUIRED' | 'OBTAINED';
  isConsentFormAvailable: boolean;
};
type ConsentRequest = { debugGeography: 'EEA' | 'DISABLED'; testDeviceIdentifiers: string[] };

const GIVEN = 'adConsent';
const wasGiven = () => phoneStorage.getBoolean(GIVEN);

const getInfo = async (): Promise<ConsentInfo> => {
  const { consent } = await readSettings();
  const status = consent === 'REQUIRED' && wasGiven() !== undefined ? 'OBTAINED' : consent;
  return {
    status,
    canRequestAds: status !== 'REQUIRED',
    isConsentFormAvailable: consent !== 'NOT_REQUIRED',
  };
};

/** Settles once the form is closed; without an answer it was refused. */
const showForm = async () => {
  const { consentForm } = await readSettings();
  if (consentForm === 'fail') throw new Error('The consent form can’t be shown');
  return new Promise<void>((resolve) =>
    showActionSheet(
      {
        title: words.adConsent,
        message: words.mayStore,
        options: [words.consent, words.refuseConsent],
        cancelButtonIndex: 1,
      },
      (index) => {
        phoneStorage.set(GIVEN, index === 0);
        resolve();
      },
    ),
  );
};

export const consent = {
  /** Where the user is, the server's settings say. */
  requestInfoUpdate: (_: ConsentRequest) => getInfo(),
  getInfo,
  showForm,
  showPrivacyOptionsForm: showForm,
  isGdprApplicable: async (): Promise<boolean> => (await readSettings()).consent !== 'NOT_REQUIRED',
  getUserChoices: async (): Promise<{ storeAndAccessInformationOnDevice: boolean }> => ({
    storeAndAccessInformationOnDevice: wasGiven() ?? (await readSettings()).consent === 'OBTAINED',
  }),
  async reset() {
    phoneStorage.remove(GIVEN);
  },
};

import {
  array,
  boolean,
  coerce,
  enums,
  type Infer,
  optional,
  create as read,
  record,
  type Struct,
  string,
  type,
  unknown,
} from 'superstruct';
import { create } from 'zustand';
import { askForSettings, onConnectionReturn } from './connection';
import { phoneStorage } from './phoneStorage';

/** What is missing or of another kind falls back to its default. */
const setting = <Value, Schema>(struct: Struct<Value, Schema>, byDefault: Value) =>
  coerce(struct, unknown(), (value) => (struct.is(value) ? value : byDefault));

const phoneSettings = type({
  flags: setting(record(string(), boolean()), {}),
  experiments: setting(record(string(), string()), {}),
  remoteConfig: setting(record(string(), unknown()), {}),
  consent: setting(enums(['NOT_REQUIRED', 'REQUIRED', 'OBTAINED']), 'NOT_REQUIRED'),
  consentForm: setting(enums(['load', 'fail']), 'load'),
  ads: setting(enums(['load', 'fail', 'failToShow']), 'load'),
  /** The ads that have nothing to show, by their unit. */
  emptyAdUnits: setting(array(string()), []),
  tracking: setting(enums(['available', 'unavailable']), 'available'),
  /** Empty while the store gives none. */
  latestVersion: setting(string(), ''),
  /** The phone's own store, which sells rubies and gold. */
  store: setting(enums(['open', 'closed', 'failToFinish']), 'open'),
  mail: setting(enums(['compose', 'unavailable']), 'compose'),
  update: setting(optional(type({ label: string(), isMandatory: boolean() })), undefined),
  updateDownload: setting(enums(['load', 'fail']), 'load'),
});
export type PhoneSettings = Infer<typeof phoneSettings>;

const SWITCHES = 'switches';

/** What was switched on last. The pages that there are depend on it, and the first one shows before any answer. */
const readSwitches = (): Partial<PhoneSettings> => {
  try {
    return JSON.parse(phoneStorage.getString(SWITCHES) ?? '{}');
  } catch {
    return {};
  }
};
const keepSwitches = ({ flags, experiments }: PhoneSettings) => {
  try {
    phoneStorage.set(SWITCHES, JSON.stringify({ flags, experiments }));
  } catch {
    // A full phone starts with the former ones.
  }
};

/** What the outside services answer on this phone: the server's settings file. */
export const useSettings = create<PhoneSettings & { isLoaded: boolean }>(() => ({
  ...read(readSwitches(), phoneSettings),
  isLoaded: false,
}));

const POLLING_INTERVAL_MS = 300_000;

const refresh = async () => {
  try {
    const answer = await askForSettings();
    const settings = read(await answer.json(), phoneSettings);
    useSettings.setState({ ...settings, isLoaded: true });
    keepSwitches(settings);
    setTimeout(refresh, POLLING_INTERVAL_MS);
  } catch {
    onConnectionReturn(refresh);
  }
};
const firstTry = refresh();

/** The settings as they are now, for what can't wait for a connection. */
export const triedSettings = async () => {
  await firstTry;
  return useSettings.getState();
};

/** The settings once they are known: without a connection, when it returns. */
export const readSettings = async (): Promise<PhoneSettings> => {
  const { isLoaded } = await triedSettings();
  if (!isLoaded)
    await new Promise<void>((resolve) => {
      const unsubscribe = useSettings.subscribe(() => {
        unsubscribe();
        resolve();
      });
    });
  return useSettings.getState();
};

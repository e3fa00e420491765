import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { type DeploymentEnvironment, URL_DOMAIN } from '#/app/config/deploymentEnvironment';
import { errorUtils } from '#/app/errors/errorUtils';
import { withinTime } from '#/platform/connection';
import { olderStorage } from '#/platform/olderStorage';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

export type MigrationResult =
  { type: 'skip' } | { type: 'success'; accessToken: string } | { type: 'error' };

const MIGRATED_STORAGE_KEYS: readonly string[] = [
  STORAGE.REVIEW,
  STORAGE.LATEST_LOGIN,
  STORAGE.IS_HAPTIC_OFF,
];

const TIME_LIMIT_MS = 10_000;

/** What this version has stored itself is newer and stays. */
const copy = async (key: string) => {
  const value = await olderStorage.getItem(key);
  if (!value || keyValueStorage.instance.contains(key)) return;
  // Phones store a flag in another form than a text.
  keyValueStorage.set(key, value === 'true' || (value === 'false' ? false : value));
};

/** Keeps the settings, empties the older store of all else, and gives the session found there. */
const emptyOlderStorage = async (): Promise<string | undefined> => {
  let oldSession: string | undefined;
  for (const key of await olderStorage.getAllKeys()) {
    if (MIGRATED_STORAGE_KEYS.includes(key)) {
      await copy(key);
      continue;
    }
    const user = key.endsWith('currentUser') && (await olderStorage.getItem(key));
    olderStorage.removeItem(key).catch(() => {});
    if (user) oldSession = JSON.parse(user).sessionToken;
  }
  return oldSession;
};

const exchange = async (
  oldSession: string,
  deploymentEnv: DeploymentEnvironment,
  signal: AbortSignal,
) => {
  const domain = URL_DOMAIN[IS_INTERNAL_TEST ? deploymentEnv : 'PRODUCTION'];
  const response = await fetch(`${domain}/v1/auth/token/migrate`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      Accept: 'application/json',
      'X-Parse-Session-Token': oldSession,
    },
    signal,
  });
  return response.json();
};

/** Takes over what an earlier version of the app has left on this phone. */
export const runMigration = async (
  deploymentEnv: DeploymentEnvironment,
): Promise<MigrationResult> => {
  try {
    const oldSession = await emptyOlderStorage();
    if (!oldSession) return { type: 'skip' };
    const reply = await withinTime(TIME_LIMIT_MS, (limit) =>
      exchange(oldSession, deploymentEnv, limit),
    );
    if (reply?.accessToken) return { type: 'success', accessToken: reply.accessToken };
    throw new Error(`migration api returns ${JSON.stringify(reply)} error`);
  } catch (error) {
    errorUtils.capture({ error, message: 'migration api error' });
    return { type: 'error' };
  }
};

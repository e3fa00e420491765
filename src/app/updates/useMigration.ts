import { useEffect, useState } from 'react';
import {
  type DeploymentEnvironment,
  useDeploymentEnvStore,
} from '#/app/config/deploymentEnvironment';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { olderStorage } from '#/platform/olderStorage';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

/** Only on a phone that has had an earlier version of the app. */
export const isMigrationDue = () =>
  !keyValueStorage.getBoolean(STORAGE.IS_MIGRATED) && !olderStorage.isEmpty();

const migrate = async (deploymentEnv: DeploymentEnvironment) => {
  if (isMigrationDue()) {
    const { runMigration } = await import('./runMigration');
    const result = await runMigration(deploymentEnv);
    const isSignedIn = keyValueStorage.getString(STORAGE.SESSION_TOKEN) !== undefined;
    if (result.type === 'success' && !isSignedIn)
      keyValueStorage.set(STORAGE.SESSION_TOKEN, `Bearer ${result.accessToken}`);
  }
  keyValueStorage.set(STORAGE.IS_MIGRATED, true);
};

let underWay: Promise<void> | undefined;

/** True while the app can't start yet. */
export const useMigration = (): boolean => {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  const language = useGlobalStore((state) => state.coupleLocale);
  const [isMigrating, setIsMigrating] = useState(isMigrationDue);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the language changes as a session ends, which forgets the settings taken over.
  useEffect(() => {
    underWay ??= migrate(deploymentEnv)
      // Its code couldn't load: the next start tries again.
      .catch(() => {})
      .finally(() => {
        underWay = undefined;
      });
    underWay.then(() => setIsMigrating(false));
  }, [deploymentEnv, language]);

  return isMigrating;
};

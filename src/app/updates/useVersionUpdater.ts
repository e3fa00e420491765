import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { enums, type Infer, is, string, type } from 'superstruct';
import { RemoteConfigKey } from '#/app/flags/keys';
import { device } from '#/platform/device';
import { useRemoteConfig } from '#/platform/experiments';
import { VersionUtil } from './VersionUtil';

const versionUpdaterSchema = type({
  /** The lowest version that the app's server still works with. */
  supportVersion: string(),
  isUpdateForcefully: enums(['true', 'false']),
  link: type({ ios: string(), android: string() }),
});

const readVersions = (text: string): Infer<typeof versionUpdaterSchema> | undefined => {
  try {
    const versions: unknown = JSON.parse(text);
    return is(versions, versionUpdaterSchema) ? versions : undefined;
  } catch {
    return undefined;
  }
};

/** Sends users of a version that is too old to the store. */
export const useVersionUpdater = () => {
  const { t } = useTranslation();
  const { isLoaded, get } = useRemoteConfig();
  const setting = isLoaded ? get(RemoteConfigKey.VERSION_MANAGER, '') : '';

  // By hand, as it is run again whenever it changes.
  const showUpdateAlertIfNeed = useCallback(() => {
    const versions = readVersions(setting);
    if (!versions) return;
    const { supportVersion, isUpdateForcefully, link } = versions;
    if (!VersionUtil.checkNewVersion({ oldVer: device.appVersion, newVer: supportVersion })) return;
    VersionUtil.showUpdateAlert({
      title: t('version.versionUpdateTitle'),
      description: t('version.versionUpdateBody', { version: supportVersion }),
      storeUrl: Platform.OS === 'ios' ? link.ios : link.android,
      buttonText: {
        confirm: t('app.goToStore'),
        cancel: isUpdateForcefully === 'true' ? undefined : t('common.doLater'),
      },
    });
  }, [setting, t]);

  return { showUpdateAlertIfNeed };
};

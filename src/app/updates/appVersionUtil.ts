import { device } from '#/platform/device';
import { updates } from '#/platform/updates';

/** Such as "3.12.0", or "3.12.0(v7)" once an update has come over the air. */
const getAppVersionWithOta = async (): Promise<string | undefined> => {
  try {
    const update = await updates.getInstalled();
    return update ? `${device.appVersion}(${update.label})` : device.appVersion;
  } catch {
    return undefined;
  }
};

export const appVersionUtil = { getAppVersionWithOta };

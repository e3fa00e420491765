import { readSettings } from './settings';

export const appStore = {
  /** The latest version that the store offers; rejects when the store doesn't answer. */
  async getLatestVersion(): Promise<string> {
    const { latestVersion } = await readSettings();
    if (!latestVersion) throw new Error('The store gives no version');
    return latestVersion;
  },
};

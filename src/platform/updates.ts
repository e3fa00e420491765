import { phoneStorage } from './phoneStorage';
import { restart } from './restart';
import { settingsRead } from './settings';

export type WaitingUpdate = { label: string; isMandatory: boolean };
export type SyncStatus = 'downloading' | 'installed' | 'upToDate';
export type SyncProgress = { receivedBytes: number; totalBytes: number };

const SIZE = 2_000_000;
const INSTALLED = 'installedUpdate';

export const updates = {
  async check(): Promise<WaitingUpdate | null> {
    const { update } = await settingsRead;
    return update && update.label !== phoneStorage.getString(INSTALLED) ? update : null;
  },

  /** Downloads and installs what is waiting; it runs from the next start on. */
  async sync({
    onStatus,
    onProgress,
  }: {
    onStatus?: (status: SyncStatus) => void;
    onProgress?: (progress: SyncProgress) => void;
  } = {}): Promise<void> {
    const update = await updates.check();
    const { updateDownload } = await settingsRead;
    if (!update) return onStatus?.('upToDate');
    onStatus?.('downloading');
    for (let tenth = 1; tenth <= 10; tenth++) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      onProgress?.({ receivedBytes: (SIZE * tenth) / 10, totalBytes: SIZE });
      if (updateDownload === 'fail') throw new Error('The update can’t be downloaded');
    }
    phoneStorage.set(INSTALLED, update.label);
    onStatus?.('installed');
  },

  async getInstalled(): Promise<{ label: string } | null> {
    const label = phoneStorage.getString(INSTALLED);
    return label ? { label } : null;
  },

  restart,
};

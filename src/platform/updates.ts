import { appState } from './appState';
import { phoneStorage } from './phoneStorage';
import { restart } from './restart';
import { readSettings } from './settings';

export type WaitingUpdate = { label: string; isMandatory: boolean };
export type SyncStatus = 'downloading' | 'installed' | 'upToDate';
export type SyncProgress = { receivedBytes: number; totalBytes: number };

const SIZE = 2_000_000;
const INSTALLED = 'installedUpdate';

export const updates = {
  async check(): Promise<WaitingUpdate | null> {
    const { update } = await readSettings();
    return update && update.label !== phoneStorage.getString(INSTALLED) ? update : null;
  },

  /** Downloads what is waiting. A mandatory update is installed at once, any other as the app next comes back. */
  async sync({
    onStatus,
    onProgress,
  }: {
    onStatus?: (status: SyncStatus) => void;
    onProgress?: (progress: SyncProgress) => void;
  } = {}): Promise<void> {
    const update = await updates.check();
    const { updateDownload } = await readSettings();
    if (!update) return onStatus?.('upToDate');
    onStatus?.('downloading');
    for (let tenth = 1; tenth <= 10; tenth++) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      onProgress?.({ receivedBytes: (SIZE * tenth) / 10, totalBytes: SIZE });
      if (updateDownload === 'fail') throw new Error('The update can’t be downloaded');
    }
    const install = () => phoneStorage.set(INSTALLED, update.label);
    if (update.isMandatory) {
      install();
      onStatus?.('installed');
      return;
    }
    const stopWaiting = appState.subscribe((state) => {
      if (state !== 'active') return;
      stopWaiting();
      install();
      restart();
    });
  },

  async getInstalled(): Promise<{ label: string } | null> {
    const label = phoneStorage.getString(INSTALLED);
    return label ? { label } : null;
  },

  restart,
};

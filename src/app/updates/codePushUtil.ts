import { type SyncProgress, type SyncStatus, updates } from '#/platform/updates';

export const CodePushStatus = {
  Latest: 'latest',
  Mandatory: 'mandatory',
  Optional: 'optional',
} as const;
export type CodePushStatus = (typeof CodePushStatus)[keyof typeof CodePushStatus];

/** New versions of the app's script that come without the store. */
export const codePushUtil = {
  async checkCodePush(): Promise<CodePushStatus> {
    const update = await updates.check();
    if (!update) return CodePushStatus.Latest;
    return update.isMandatory ? CodePushStatus.Mandatory : CodePushStatus.Optional;
  },

  manualSyncCodePush: (
    onStatus: (status: SyncStatus) => void,
    onProgress: (progress: SyncProgress) => void,
  ): Promise<void> => updates.sync({ onStatus, onProgress }),

  silentSyncCodePush: (): Promise<void> => updates.sync(),
};

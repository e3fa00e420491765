import type { PushMessage } from '#/platform/push';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { type FcmData, fcmDataType } from './fcmDataType';

type Input = { remoteMessage: PushMessage | null | undefined; coupleId: string | undefined };

/** The message's content, if it is one we know and meant for the couple that is signed in. */
export const messageValidator = ({ remoteMessage, coupleId }: Input): FcmData | undefined => {
  if (!keyValueStorage.getString(STORAGE.SESSION_TOKEN) || !remoteMessage) return undefined;
  const [, data] = fcmDataType.validate(remoteMessage.data, { coerce: true, mask: true });
  return data?.coupleId === coupleId ? data : undefined;
};

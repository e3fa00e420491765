import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';

/** "Bearer " and the access token; undefined while signed out. */
export const useSessionToken = () => useStoredString(STORAGE.SESSION_TOKEN);

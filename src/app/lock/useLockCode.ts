import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';

/** `[hasLockCode, removeLockCode]`. A new one is set on a `PasswordAuthOrganizer`. */
export const useLockCode = () => {
  const [record, setRecord] = useStoredString(STORAGE.PASSWORD_ARRAY);
  return [record !== undefined, () => setRecord(undefined)] as const;
};

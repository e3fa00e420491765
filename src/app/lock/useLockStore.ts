import { create } from 'zustand';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

export type LockStore = {
  /** The code must be entered before the app can be used. */
  isLock: boolean;
  /** The next trip to the background must not lock the app. */
  isSkip: boolean;
  setIsLock: (isLock: boolean) => void;
  setIsSkip: (isSkip: boolean) => void;
};

/** An app with a lock code starts locked. */
export const useLockStore = create<LockStore>()((set) => ({
  isLock: keyValueStorage.getString(STORAGE.PASSWORD_ARRAY) !== undefined,
  isSkip: false,
  setIsLock: (isLock) => set({ isLock }),
  setIsSkip: (isSkip) => set({ isSkip }),
}));

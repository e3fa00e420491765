import { otherTabs } from '#/platform/otherTabs';
import { restart } from '#/platform/restart';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

/** Whose phone this is, and the code that guards it. */
const SHARED: string[] = [STORAGE.SESSION_TOKEN, STORAGE.PASSWORD_ARRAY];

const read = () => SHARED.map(keyValueStorage.getString).join();

/** Who signs in or out in one browser tab does so in all: the others begin anew. */
export const shareSession = () => {
  let ours = read();
  keyValueStorage.instance.addOnValueChangedListener((key) => {
    if (SHARED.includes(key)) ours = read();
  });
  otherTabs.onMemoryChange(() => {
    if (read() !== ours) restart();
  });
};

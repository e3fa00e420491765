/*
 * Keeps the lock code under one storage key as a random salt with the digest of salt and code
 * together, and checks an entered code against that. A record that still holds four bare digits is
 * accepted too, and a match replaces it with the salted form.
 */
import { array, pattern, size, string, type } from 'superstruct';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { commonUtils } from '#/utils/commonUtils';
import { digestOf } from '#/utils/digestOf';

const saltedRecord = type({ salt: string(), digest: string() });
/** What earlier versions wrote: the digits themselves. */
const plainRecord = size(array(pattern(string(), /^\d$/)), 4);

/** The lock code as the phone remembers it. */
export const lockRecord = {
  write(code: string) {
    const salt = commonUtils.randomUUID();
    keyValueStorage.setObject(STORAGE.PASSWORD_ARRAY, { salt, digest: digestOf(salt + code) });
  },

  matches(code: string): boolean {
    const salted = keyValueStorage.getObject(STORAGE.PASSWORD_ARRAY, saltedRecord);
    if (salted) return digestOf(salted.salt + code) === salted.digest;
    const plain = keyValueStorage.getObject(STORAGE.PASSWORD_ARRAY, plainRecord);
    // The digits 1, 2, 3, 4 join to "1234". Without a plain record the left side is undefined,
    // which equals no code, so the answer is false.
    if (plain?.join('') !== code) return false;
    lockRecord.write(code);
    return true;
  },
};

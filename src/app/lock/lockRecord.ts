import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { array, pattern, size, string, type } from 'superstruct';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { commonUtils } from '#/utils/commonUtils';

const saltedRecord = type({ salt: string(), digest: string() });
/** What earlier versions wrote: the digits themselves. */
const plainRecord = size(array(pattern(string(), /^\d$/)), 4);

const digest = (salt: string, code: string) =>
  bytesToHex(sha256(Uint8Array.from([...(salt + code)], (letter) => letter.charCodeAt(0))));

/** The lock code as the phone remembers it. */
export const lockRecord = {
  write(code: string) {
    const salt = commonUtils.randomUUID();
    keyValueStorage.setObject(STORAGE.PASSWORD_ARRAY, { salt, digest: digest(salt, code) });
  },

  matches(code: string): boolean {
    const salted = keyValueStorage.getObject(STORAGE.PASSWORD_ARRAY, saltedRecord);
    if (salted) return digest(salted.salt, code) === salted.digest;
    const plain = keyValueStorage.getObject(STORAGE.PASSWORD_ARRAY, plainRecord);
    if (plain?.join('') !== code) return false;
    lockRecord.write(code);
    return true;
  },
};

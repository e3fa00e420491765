import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

/** Names a text without telling it. */
export const digestOf = (text: string) => {
  const letters = encodeURIComponent(text);
  return bytesToHex(sha256(Uint8Array.from(letters, (letter) => letter.charCodeAt(0))));
};

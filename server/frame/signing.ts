import { createHmac, timingSafeEqual } from 'node:crypto';

export const signatureOf = (key: Buffer | string, text: string) =>
  createHmac('sha256', key).update(text).digest('base64url');

/** Takes as long for a near guess as for any other. */
export const isSigned = (key: Buffer | string, text: string, signature: string) => {
  const given = Buffer.from(signature);
  const expected = Buffer.from(signatureOf(key, text));
  return given.length === expected.length && timingSafeEqual(given, expected);
};

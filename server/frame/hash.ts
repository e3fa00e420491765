import { createHash } from 'node:crypto';

/** Tokens are stored like this, so that the data file signs nobody in. */
export const hashOf = (token: string) => createHash('sha256').update(token).digest('hex');

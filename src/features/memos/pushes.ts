import type { Pushes } from '../notifications/pushRow';

export const pushes = { WRITE_MEMO: { isHistory: true } } satisfies Pushes;

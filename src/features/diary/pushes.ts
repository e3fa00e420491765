import type { Pushes } from '../notifications/pushRow';

export const pushes = { DRAW_DIARY: { isHistory: true } } satisfies Pushes;

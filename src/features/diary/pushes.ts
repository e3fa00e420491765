import type { Pushes } from '#/app/notifications/pushRow';
import { coupleDiaryListQuery } from '#/operations/coupleDiary/CoupleDiary';

export const pushes = {
  DRAW_DIARY: { isHistory: true, fetch: () => [{ query: coupleDiaryListQuery }] },
} satisfies Pushes;

import { coupleDiaryListQuery } from '../../operations/coupleDiary/CoupleDiary';
import type { Pushes } from '../notifications/pushRow';

export const pushes = {
  DRAW_DIARY: { isHistory: true, fetch: () => [{ query: coupleDiaryListQuery }] },
} satisfies Pushes;

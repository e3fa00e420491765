import type { Pushes } from '#/app/notifications/pushRow';
import { invalidateMemoList } from '#/operations/coupleMemo/memoUpdaters';

export const pushes = {
  WRITE_MEMO: { isHistory: true, change: invalidateMemoList },
} satisfies Pushes;

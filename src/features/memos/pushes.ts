import { invalidateMemoList } from '../../operations/coupleMemo/memoUpdaters';
import type { Pushes } from '../notifications/pushRow';

export const pushes = {
  WRITE_MEMO: { isHistory: true, change: invalidateMemoList },
} satisfies Pushes;

import type { Pushes } from '#/app/notifications/pushRow';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { coupleQuery } from '#/operations/couple/Couple';
import { unmarkMemos } from '#/operations/coupleMemo/memoUpdaters';
import { invalidateHistory } from '#/operations/history/noteNewHistory';
import { invalidateBag } from '#/operations/item/invalidateBag';
import { userMetadataQuery } from '#/operations/user/User';

export const pushes = {
  UPDATE_COUPLE: {
    change(store) {
      unmarkMemos(store);
      invalidateBag(store);
      invalidateHistory(store);
    },
    fetch: async () => [{ query: coupleQuery }, { query: userMetadataQuery }],
    page: () => ({ stack: NavigatorName.HOME_STACK, screen: ScreenName.HOME_PAGE }),
  },
} satisfies Pushes;

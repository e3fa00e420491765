import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import type { Pushes } from '#/features/notifications/pushRow';

export const pushes = {
  // The whole app is loaded anew besides.
  CONNECT_COUPLE: {
    isHistory: true,
    page: () => ({ stack: NavigatorName.HOME_STACK, screen: ScreenName.HOME_PAGE }),
  },
} satisfies Pushes;

import type { Pushes } from '#/app/notifications/pushRow';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';

export const pushes = {
  // The whole app is loaded anew besides.
  CONNECT_COUPLE: {
    isHistory: true,
    page: () => ({ stack: NavigatorName.HOME_STACK, screen: ScreenName.HOME_PAGE }),
  },
} satisfies Pushes;

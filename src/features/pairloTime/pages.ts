/*
 * Registers the page under its route name, with its code imported on demand, and declares its
 * params for typed navigation.
 */
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';
import type { TicketParams } from './usePairloTimeSetting';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * Undefined when a first time is set, without a ticket.
       */
      [ScreenName.PAIRLO_TIME_PAGE]: TicketParams | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.PAIRLO_TIME_PAGE]: {
    page: branch(async () => (await import('./PairloTimePage')).PairloTimePage),
    openedFrom: [ScreenName.HOME_PAGE, ScreenName.ITEM_STORAGE_PAGE],
  },
};

/*
 * Declares the web page's params for navigation and registers the page with the two screens it is
 * opened from. The dynamic import loads WebPage separately from this table.
 */
import { branch } from '#/app/routes/branch';
import type { Pages } from '#/app/routes/pages';
import { ScreenName } from '#/app/routes/routeNames';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Without an address it shows Pairlo's own site. */
      [ScreenName.WEB_PAGE]: { uri?: string } | undefined;
    }
  }
}

export const pages: Pages = {
  [ScreenName.WEB_PAGE]: {
    page: branch(async () => (await import('./WebPage')).WebPage),
    openedFrom: [ScreenName.USER_ACTIVATE_PAGE, ScreenName.COUPLE_PROFILE_PAGE],
  },
};

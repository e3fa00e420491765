import type { AppInitQuery$data } from '#/__generated__/AppInitQuery.graphql';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';

/** The landing page without a session, then onboarding until it is finished, then the app itself. */
export const firstRoute = (me: AppInitQuery$data['me']) => {
  if (!me) return ScreenName.AUTH_LANDING_PAGE;
  return me.subset.__typename === 'InactiveUserSubset'
    ? ScreenName.USER_ACTIVATE_PAGE
    : NavigatorName.TRUNK_STACK;
};

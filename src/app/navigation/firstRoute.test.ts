/*
 * Checks the route the app opens on for nobody, for a user in onboarding and for an active one.
 */
import type { AppInitQuery$data } from '#/__generated__/AppInitQuery.graphql';
import { firstRoute } from './firstRoute';

test.each([
  ['nobody', undefined, 'AUTH_LANDING_PAGE'],
  ['somebody in the middle of onboarding', 'InactiveUserSubset', 'USER_ACTIVATE_PAGE'],
  ['an active user', 'ActiveUserSubset', 'TRUNK_STACK'],
])('the app opens for %s', (_, __typename, route) => {
  // The typename alone is enough for this choice, so the cast stands in for the other fields.
  const me = __typename ? ({ subset: { __typename } } as AppInitQuery$data['me']) : undefined;
  expect(firstRoute(me)).toBe(route);
});

import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { FeatureType, getInternalDeepLink } from '#/app/routes/internalLinks';
import { LINKING_CONFIG } from './linking';

test.each([
  [FeatureType.SHOP, 'MINERAL', 'SHOP_PAGE', { tab: 'MINERAL' }],
  [FeatureType.SPACE_CUSTOM, undefined, 'PET_SPACE_CUSTOM_PAGE', undefined],
  [
    FeatureType.CALENDAR,
    '2026-12-23T12:41:00.000Z',
    'CALENDAR_MONTH_PAGE',
    { notiDate: '2026-12-23T12:41:00.000Z' },
  ],
  [FeatureType.KINLOG_CALENDAR, 'S2lubG9nOjc=', 'KINLOG_CALENDAR_PAGE', { notiId: 'S2lubG9nOjc=' }],
])('the link to %s with %s opens %s', (feature, parameter, name, params) => {
  const link = getInternalDeepLink(feature, parameter);
  const state = getStateFromPath(link.replace('pairlo://', ''), LINKING_CONFIG);
  expect(state && findFocusedRoute(state)).toMatchObject(params ? { name, params } : { name });
});

import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import { FeatureType, getInternalDeepLink } from '#/app/routes/internalLinks';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { LINKING_CONFIG, readAddress, writeAddress } from './linking';
import { trunkPages } from './trunkPages';

const open = (address: string) => {
  const state = readAddress(address, LINKING_CONFIG);
  return state && findFocusedRoute(state);
};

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
  expect(open(link.replace('pairlo://', '/'))).toMatchObject(params ? { name, params } : { name });
});

/** Stacks, each inside the one before, and a page in the last. */
const nest = (name: string, ...inside: string[]): InitialState['routes'] => {
  const [next, ...others] = inside;
  return [next ? { name, state: { routes: nest(next, ...others) } } : { name }];
};
const addressOf = (tab: string[], ...above: string[]) => {
  const routes = [...nest(NavigatorName.MAIN_TAB, ...tab), ...above.flatMap((page) => nest(page))];
  return writeAddress({ routes: [{ name: 'TRUNK_STACK', state: { routes } }] }, LINKING_CONFIG);
};

const HOME = [NavigatorName.HOME_STACK, ScreenName.HOME_PAGE];
const KINLOG = [NavigatorName.CALENDAR_STACK, ScreenName.KINLOG_CALENDAR_PAGE];

test.each([
  // What a tab that was never opened links to.
  { tab: [NavigatorName.QNA_TAB], address: '/questions', reopened: 'QNA_LIST_PAGE' },
  { tab: [NavigatorName.CALENDAR_STACK], address: '/kinlog', reopened: 'CALENDAR_STACK' },
  { tab: [ScreenName.DIARY_LIST_PAGE], address: '/diary-tab', reopened: 'DIARY_LIST_PAGE' },
  { tab: KINLOG, address: '/kinlog-calendar', reopened: 'KINLOG_CALENDAR_PAGE' },
  { tab: HOME, above: 'ITEM_STORAGE_PAGE', address: '/bag', reopened: 'ITEM_STORAGE_PAGE' },
  {
    tab: KINLOG,
    above: 'KINLOG_PHOTO_VIEWER_PAGE',
    address: '/kinlog-calendar/-/kinlog-photo-viewer',
    reopened: 'KINLOG_CALENDAR_PAGE',
  },
])('$address leads back to $reopened', ({ tab, above = [], address, reopened }) => {
  expect(addressOf(tab, ...[above].flat())).toBe(address);
  expect(open(address)?.name).toBe(reopened);
});

test.each(Object.keys(trunkPages))('after a reload, %s or the page below it is there', (name) => {
  expect([name, ScreenName.KINLOG_CALENDAR_PAGE]).toContain(open(addressOf(KINLOG, name))?.name);
});

/** What a link of the app's own leads to. */
export const FeatureType = {
  HOME: 'HOME',
  COUPLE: 'COUPLE',
  SHOP: 'SHOP',
  SPACE_CUSTOM: 'SPACE_CUSTOM',
  SKIN_CUSTOM: 'SKIN_CUSTOM',
  CALENDAR: 'CALENDAR',
  MEMO: 'MEMO',
  INVITATION: 'INVITATION',
  ITEM: 'ITEM',
  REFRESH: 'REFRESH',
  KINLOG_TIMELINE: 'KINLOG_TIMELINE',
  KINLOG_CALENDAR: 'KINLOG_CALENDAR',
} as const;
export type FeatureType = (typeof FeatureType)[keyof typeof FeatureType];

export const INTERNAL_LINK_DOMAIN = 'pairlo://';

export const INTERNAL_LINK_PATHS = {
  HOME: 'home',
  COUPLE: 'couple',
  SHOP: 'shop/:tab',
  SPACE_CUSTOM: 'interior',
  SKIN_CUSTOM: 'fitting-room',
  CALENDAR: 'calendar/:notiDate?',
  MEMO: 'memo',
  INVITATION: 'invitation',
  ITEM: 'item-storage',
  REFRESH: 'refresh',
  KINLOG_TIMELINE: 'kinlog-timeline/:kinlogId?',
  KINLOG_CALENDAR: 'kinlog-calendar/:notiId?',
} as const satisfies Record<FeatureType, string>;

/** `parameter` takes the place of the path's last segment. */
export const getInternalDeepLink = (feature: FeatureType, parameter?: string): string => {
  const path = INTERNAL_LINK_PATHS[feature];
  if (!parameter) return INTERNAL_LINK_DOMAIN + path;
  return INTERNAL_LINK_DOMAIN + path.slice(0, path.lastIndexOf('/') + 1) + parameter;
};

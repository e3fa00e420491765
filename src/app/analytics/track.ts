import { type AnalyticsEvent, analyticsHub } from './analyticsHub';
import { ALL_CLIENTS } from './clients';
import type { EventKey } from './eventNames';

/** Tells all services what the user has done. */
export const track = (key: EventKey, properties?: AnalyticsEvent['properties']) =>
  analyticsHub.track({ event: { key, properties }, clients: ALL_CLIENTS });

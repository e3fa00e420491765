import { type AnalyticsEvent, type AnalyticsUserProperty, analyticsHub } from './analyticsHub';
import { Airbridge, ALL_CLIENTS, Hackle } from './clients';
import type { AirbridgeStandardEventKey, EventKey, UserCustomProperty } from './eventNames';

/** Tells all services what the user has done. */
export const track = (key: EventKey, properties?: AnalyticsEvent['properties']) =>
  analyticsHub.track({ event: { key, properties }, clients: ALL_CLIENTS });

/** Tells the attribution service alone. */
export const trackAttribution = (
  key: EventKey | AirbridgeStandardEventKey,
  airbridgeOptions?: AnalyticsEvent['airbridgeOptions'],
) => analyticsHub.track({ event: { key, airbridgeOptions }, clients: [Airbridge] });

/** Tells all services what the user is like from now on. */
export const setUserProperty = (key: UserCustomProperty, value: AnalyticsUserProperty['value']) =>
  analyticsHub.updateUserProperty({ property: { key, value }, clients: ALL_CLIENTS });

/** Tells the experiments' service alone. */
export const trackExperiment = (key: EventKey, properties?: AnalyticsEvent['properties']) =>
  analyticsHub.track({ event: { key, properties }, clients: [Hackle] });

/*
 * Describes what an analytics service has to offer and hands each call to the services that the
 * caller names. The hub keeps no list of its own and no state. Events go out with nothing to wait
 * for, while changes to the user return a promise for all the named services together.
 */
import type { AirbridgeStandardEventKey, EventKey } from './eventNames';

type Value = string | number | boolean;

export type AnalyticsEvent = {
  key: EventKey | AirbridgeStandardEventKey;
  properties?: Record<string, Value>;
  /** All that the attribution service gets of an event beside its key. */
  airbridgeOptions?: {
    action?: string;
    value?: number;
    semanticAttributes?: Record<string, unknown>;
  };
};

export type AnalyticsUser = {
  userId: string;
  identifiers: Record<string, string>;
  properties: Record<string, Value>;
};

export type AnalyticsUserProperty = { key: string; value: Value };

export interface AnalyticsClient {
  /**
   * Optional: a service that needs no start of its own leaves it out, and the hub passes over it.
   */
  init?(): Promise<void>;
  track(event: AnalyticsEvent): void;
  setUser(user: AnalyticsUser): Promise<void>;
  updateUserId(userId: string): Promise<void>;
  updateUserProperty(property: AnalyticsUserProperty): Promise<void>;
  resetUser(): Promise<void>;
}

type Clients = readonly AnalyticsClient[];

const all = async (
  clients: Clients,
  act: (client: AnalyticsClient) => Promise<void> | undefined,
) => {
  // The calls start in the listed order but then run side by side. One rejection rejects the
  // whole, though the other calls carry on. An undefined result, as from a client without init,
  // counts as done.
  await Promise.all(clients.map(act));
};

/** Hands every event and every fact about the user to the named services, in the order named. */
export const analyticsHub = {
  initialize: (clients: Clients) => all(clients, (client) => client.init?.()),
  track({ event, clients }: { event: AnalyticsEvent; clients: Clients }) {
    // A client that throws here ends the loop, and those after it miss the event.
    for (const client of clients) client.track(event);
  },
  setUser: ({ user, clients }: { user: AnalyticsUser; clients: Clients }) =>
    all(clients, (client) => client.setUser(user)),
  updateUserId: ({ userId, clients }: { userId: string; clients: Clients }) =>
    all(clients, (client) => client.updateUserId(userId)),
  updateUserProperty: ({
    property,
    clients,
  }: {
    property: AnalyticsUserProperty;
    clients: Clients;
  }) => all(clients, (client) => client.updateUserProperty(property)),
  resetUser: (clients: Clients) => all(clients, (client) => client.resetUser()),
};

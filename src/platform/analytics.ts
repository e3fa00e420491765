import { record } from './standIn/phoneRecord';

type Value = string | number | boolean;
export type Properties = Record<string, Value>;

const to =
  (service: string, call: string) =>
  async (...values: unknown[]) =>
    record('analytics', { service, call, values });

export const airbridge = {
  trackEvent: to('airbridge', 'trackEvent') as (
    category: string,
    options?: {
      action?: string;
      value?: number;
      semanticAttributes?: Record<string, unknown>;
    },
  ) => Promise<void>,
  setUser: to('airbridge', 'setUser') as (user: { ID?: string }) => Promise<void>,
  updateUser: to('airbridge', 'updateUser') as (user: { ID: string }) => Promise<void>,
};

export const googleAnalytics = {
  logEvent: to('googleAnalytics', 'logEvent') as (
    name: string,
    properties?: Properties,
  ) => Promise<void>,
  setUserId: to('googleAnalytics', 'setUserId') as (id: string | null) => Promise<void>,
  setUserProperty: to('googleAnalytics', 'setUserProperty') as (
    name: string,
    value: string,
  ) => Promise<void>,
  setUserProperties: to('googleAnalytics', 'setUserProperties') as (
    properties: Record<string, string>,
  ) => Promise<void>,
};

export const hackle = {
  track: to('hackle', 'track') as (event: {
    key: string;
    properties?: Properties;
  }) => Promise<void>,
  setUser: to('hackle', 'setUser') as (user: {
    userId: string;
    identifiers?: Record<string, string>;
    properties?: Properties;
  }) => Promise<void>,
  setUserId: to('hackle', 'setUserId') as (id: string) => Promise<void>,
  updateUserProperties: to('hackle', 'updateUserProperties') as (
    properties: Properties,
  ) => Promise<void>,
  resetUser: to('hackle', 'resetUser') as () => Promise<void>,
};

export const notifly = {
  /** The record is open to read, so it takes no passwords. */
  initialize: ({ projectId }: { projectId: string; username: string; password: string }) =>
    to('notifly', 'initialize')({ projectId }),
  trackEvent: to('notifly', 'trackEvent') as (
    name: string,
    properties: Record<string, string | boolean>,
  ) => Promise<void>,
  setUserId: to('notifly', 'setUserId') as (id: string | null) => Promise<void>,
  setUserProperties: to('notifly', 'setUserProperties') as (
    properties: Record<string, string | boolean>,
  ) => Promise<void>,
};

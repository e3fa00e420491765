/*
 * Fits four platform services to the one interface that the analytics hub calls, and gathers them
 * in a list for callers that mean all of them. Events are sent without waiting and a rejected one
 * is swallowed, whereas changes to the user give their promise back to the caller. Attribution
 * gets an event's key and its own options; the other three get the key and the properties,
 * converted where a service is to receive texts.
 */
import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { NOTIFLY } from '#/app/config/serviceKeys';
import { airbridge, googleAnalytics, hackle, notifly } from '#/platform/analytics';
import type { AnalyticsClient, AnalyticsEvent } from './analyticsHub';

type Properties = NonNullable<AnalyticsEvent['properties']>;

/**
 * Turns each value into text: { level: 3, isOpen: true } becomes { level: '3', isOpen: 'true' }.
 */
const allAsTexts = (properties: Properties): Record<string, string> =>
  Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, String(value)]));

/**
 * Turns numbers alone into text: { level: 3, isOpen: true } becomes { level: '3', isOpen: true }.
 */
const numbersAsTexts = (properties: Properties) =>
  Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [
      name,
      typeof value === 'number' ? String(value) : value,
    ]),
  );

/** An event that a service doesn't take is lost; nobody waits for it. */
const drop = () => {};

/** Attribution: which campaign brought the user, and what came of it. */
export const Airbridge: AnalyticsClient = {
  track({ key, airbridgeOptions }) {
    airbridge.trackEvent(key, airbridgeOptions).catch(drop);
  },
  // The id reaches this service through updateUserId alone; setUser leaves it as it was.
  async setUser() {},
  updateUserId: (userId) => airbridge.updateUser({ ID: userId }),
  async updateUserProperty() {},
  resetUser: () => airbridge.setUser({}),
};

export const GoogleAnalytics: AnalyticsClient = {
  track({ key, properties }) {
    googleAnalytics.logEvent(key, properties).catch(drop);
  },
  async setUser({ userId, properties }) {
    // The id is awaited first, so that the properties that follow belong to this user and not to
    // the one before.
    await googleAnalytics.setUserId(userId);
    await googleAnalytics.setUserProperties(allAsTexts(properties));
  },
  updateUserId: (userId) => googleAnalytics.setUserId(userId),
  updateUserProperty: ({ key, value }) => googleAnalytics.setUserProperty(key, String(value)),
  async resetUser() {
    await googleAnalytics.setUserId(null);
    await googleAnalytics.setUserProperties({});
  },
};

/** Decides flags and experiments, so it must know the user exactly. */
export const Hackle: AnalyticsClient = {
  track({ key, properties }) {
    hackle.track({ key, properties }).catch(drop);
  },
  setUser: (user) => hackle.setUser(user),
  updateUserId: (userId) => hackle.setUserId(userId),
  updateUserProperty: ({ key, value }) => hackle.updateUserProperties({ [key]: value }),
  resetUser: () => hackle.resetUser(),
};

/** Messages and campaigns to groups of users. */
export const Notifly: AnalyticsClient = {
  init: () =>
    notifly.initialize({
      projectId: IS_INTERNAL_TEST ? NOTIFLY.PROJECT_TEST_ID : NOTIFLY.PROJECT_PROD_ID,
      username: NOTIFLY.ACCESS_KEY,
      password: NOTIFLY.SECRET_KEY,
    }),
  // Object.entries throws on undefined, hence the empty default for events without properties.
  track({ key, properties = {} }) {
    notifly.trackEvent(key, numbersAsTexts(properties)).catch(drop);
  },
  async setUser({ userId, properties }) {
    await notifly.setUserId(userId);
    await notifly.setUserProperties(numbersAsTexts(properties));
  },
  updateUserId: (userId) => notifly.setUserId(userId),
  updateUserProperty: ({ key, value }) =>
    notifly.setUserProperties(numbersAsTexts({ [key]: value })),
  async resetUser() {
    await notifly.setUserId(null);
    await notifly.setUserProperties({});
  },
};

/**
 * The hub calls the services in this order.
 */
export const ALL_CLIENTS = [Airbridge, GoogleAnalytics, Hackle, Notifly];

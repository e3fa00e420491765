import type { LogEvent } from 'relay-runtime';
import { record } from './standIn/phoneRecord';

export type Breadcrumb = { category: string; data?: Record<string, unknown> };

export const BREADCRUMB_CATEGORY = {
  NETWORK_START: 'NETWORK_START',
  NETWORK_ERROR: 'NETWORK_ERROR',
  NETWORK_COMPLETE: 'NETWORK_COMPLETE',
} as const;

type Settings = {
  dsn: string;
  environment: string;
  release: string;
  /** The build's number. */
  dist: string;
  /** The share of errors that is sent. */
  sampleRate: number;
  /** The share of loading times that is sent. */
  tracesSampleRate: number;
  enableTracing: boolean;
  attachScreenshot: boolean;
  beforeBreadcrumb?: (breadcrumb: Breadcrumb) => Breadcrumb;
};
type User = { id?: string; coupleCode?: string; locale?: string };

let settings: Settings | undefined;
let user: User | undefined;

const leaveBreadcrumb = (breadcrumb: Breadcrumb) =>
  record('breadcrumbs', settings?.beforeBreadcrumb?.(breadcrumb) ?? breadcrumb);

export const crashReporter = {
  init(given: Settings) {
    settings = given;
  },

  setUser(given: User) {
    user = given;
  },

  unsetUser() {
    user = undefined;
  },

  /** Reports with the same `fingerprint` are read together; "{{ default }}" in it stands for the service's own. */
  captureException({
    error,
    extra,
    fingerprint,
  }: {
    error: unknown;
    extra?: unknown;
    fingerprint?: string[];
  }) {
    record('crashes', {
      error,
      extra,
      fingerprint,
      user,
      environment: settings?.environment,
      release: settings?.release,
    });
    if (process.env.NODE_ENV === 'development') console.error(error, extra);
  },

  /** The log function of the GraphQL environment: a breadcrumb for each request. */
  graphqlRequestLog:
    ({ debug }: { debug: boolean }) =>
    (event: LogEvent) => {
      if (debug) console.debug(event);
      if (event.name === 'network.start') {
        const { params, variables } = event;
        leaveBreadcrumb({
          category: BREADCRUMB_CATEGORY.NETWORK_START,
          data: { name: params.name, variables },
        });
      } else if (event.name === 'network.error') {
        leaveBreadcrumb({
          category: BREADCRUMB_CATEGORY.NETWORK_ERROR,
          data: { message: event.error.message },
        });
      } else if (event.name === 'network.complete') {
        leaveBreadcrumb({ category: BREADCRUMB_CATEGORY.NETWORK_COMPLETE });
      }
    },
};

import {
  commitLocalUpdate,
  Environment,
  Network,
  type OperationDescriptor,
  RecordSource,
  ROOT_TYPE,
  Store,
} from 'relay-runtime';
import { NoAnswerError } from '#/app/errors/failures';
import { onConnectionReturn } from '#/platform/connection';
import { crashReporter } from '#/platform/crashReporter';
import { otherTabs } from '#/platform/otherTabs';
import { AuthMiddleware } from './AuthMiddleware';
import { asFarAsLoaded } from './asFarAsLoaded';
import { ErrorMiddleware } from './ErrorMiddleware';
import { createResponseCache, postTo } from './network';
import { createOnceOnly } from './onceOnly';
import { askAnew } from './refresh';
import { tellOtherTabs } from './tellOtherTabs';

const STALE_AFTER_MS = 300_000;
/** Between the steps in which the store looks for what no page needs any more. In one go, years of days would take long. */
const CLEANING_PAUSE_MS = 200;

/** Knows which queries the pages show. */
class AppEnvironment extends Environment {
  private shown = new Set<{ operation: OperationDescriptor }>();

  retain(operation: OperationDescriptor) {
    const entry = { operation };
    this.shown.add(entry);
    const retained = super.retain(operation);
    return {
      dispose: () => {
        this.shown.delete(entry);
        retained.dispose();
      },
    };
  }

  /** Old is what has been marked as such, and what was fetched too long ago. */
  check(operation: OperationDescriptor) {
    const availability = super.check(operation);
    const { fetchTime } = availability.status === 'available' ? availability : {};
    return fetchTime && fetchTime <= Date.now() - STALE_AFTER_MS
      ? ({ status: 'stale' } as const)
      : availability;
  }

  /** Asks once for each of them that holds something marked as old, whoever else is asking. */
  fetchMarked(isSecondTry = false) {
    const store = this.getStore();
    const operations = new Map(
      [...this.shown].map(({ operation }) => [operation.request.identifier, operation]),
    );
    for (const operation of operations.values()) {
      if (store.check(operation).status !== 'stale') continue;
      const { request } = operation;
      askAnew(this, request.node, asFarAsLoaded(this, request)).subscribe({
        // A longer list has been asked for than the page did.
        next: () => store.notify(operation),
        // It is still marked.
        error: (error: Error) =>
          !isSecondTry && error instanceof NoAnswerError && onConnectionReturn(fetchMarkedAgain),
      });
    }
  }
}

let latestEnvironment: AppEnvironment | undefined;
let forgetAnswers = () => {};
/** Once all is known that has come at the same time. */
let following: ReturnType<typeof setTimeout>;

type Settings = {
  url: string;
  /** Who asks, as long as this environment lives; nobody while signed out. */
  sessionToken?: string;
  /** Signs out on this phone, once the server says that the session is over. */
  endSession: () => Promise<void>;
};

/** The client of all server operations, with an empty store of its own. */
export const createGraphqlEnvironment = ({
  url,
  sessionToken,
  endSession,
}: Settings): Environment => {
  const responseCache = createResponseCache(refreshGraphqlStore);
  // A request passes them from first to last, its response the other way round.
  const middlewares = [
    new AuthMiddleware(sessionToken).create(),
    tellOtherTabs,
    createOnceOnly(refreshGraphqlStore),
    responseCache.middleware,
    new ErrorMiddleware(endSession).create(),
  ];
  const send = middlewares.reduceRight((next, middleware) => middleware(next), postTo(url));

  class CachedStore extends Store {
    notify(operation?: OperationDescriptor, isInvalidation?: boolean) {
      if (isInvalidation) responseCache.empty();
      return super.notify(operation, isInvalidation);
    }
  }

  const environment = new AppEnvironment({
    network: Network.create((operation, variables, cacheConfig) =>
      send({ operation, variables, cacheConfig, headers: {} }),
    ),
    store: new CachedStore(new RecordSource(), {
      gcScheduler: (step) => setTimeout(step, CLEANING_PAUSE_MS),
    }),
    // A question or a Kinlog entry that a list has brought needs no request of its own.
    missingFieldHandlers: [
      {
        kind: 'linked',
        handle(field, record, { id, input }) {
          if (record?.getType() !== ROOT_TYPE) return undefined;
          if (field.name === 'qna') return id;
          return field.name === 'kinlog' ? input.id : undefined;
        },
      },
    ],
    log: crashReporter.graphqlRequestLog({ debug: false }),
  });
  latestEnvironment = environment;
  forgetAnswers = responseCache.empty;
  return environment;
};

/** Makes every query fetch anew on its next use. */
export const invalidateGraphqlStore = () => {
  if (latestEnvironment) commitLocalUpdate(latestEnvironment, (store) => store.invalidateStore());
};

/** Fetches anew what the pages show, and everything else on its next use. */
export const refreshGraphqlStore = () => {
  invalidateGraphqlStore();
  latestEnvironment?.fetchMarked();
};
otherTabs.onChange(refreshGraphqlStore);

/** Fetches anew what the pages show and has been marked as old. */
export const fetchMarked = () => latestEnvironment?.fetchMarked();

const fetchMarkedAgain = () => latestEnvironment?.fetchMarked(true);

/**
 * After the partner has changed something: what is under way is asked for once more, and pages that show what has been
 * marked as old load it.
 */
export const followPartner = () => {
  forgetAnswers();
  clearTimeout(following);
  following = setTimeout(fetchMarked);
};

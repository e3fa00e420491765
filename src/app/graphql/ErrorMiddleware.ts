import type { GraphQLSingularResponse } from 'relay-runtime';
import { errorUtils } from '#/app/errors/errorUtils';
import { FaultyAnswerError, SessionEndedError } from '#/app/errors/failures';
import { isListOfPairloErrors, type PairloErrorCode } from '#/app/errors/PairloErrorCode';
import { i18n } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import { crashReporter } from '#/platform/crashReporter';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import type { Middleware, NetworkRequest } from './network';

class GraphqlError extends Error {
  name = 'GraphqlError';
  operationID: string;

  constructor(message: string, { operation }: NetworkRequest) {
    super(message);
    this.operationID = operation.id ?? operation.name;
  }
}

/** Turns the server's refusals into failed requests, and an invalid session into a sign-out. */
export class ErrorMiddleware {
  private endSession: () => Promise<void>;
  private sessionEnd: Promise<void> | undefined;

  constructor(endSession: () => Promise<void>) {
    this.endSession = endSession;
  }

  create(): Middleware {
    return (next) => async (request) => {
      const response = await next(request);
      const errors = 'errors' in response ? response.errors : undefined;
      if (!isListOfPairloErrors(errors)) {
        if (!('data' in response && response.data))
          throw new FaultyAnswerError(errors?.[0]?.message);
        // Whoever wanted to leave and is still here has not been heard.
        if (response.data.me?.subset?.__typename === 'ActiveUserSubset')
          keyValueStorage.delete(STORAGE.IS_LEAVING);
        return response;
      }
      const [first] = errors;
      if (!first) return response;

      const { code } = first.extensions;
      if (code === 'CE0001') {
        for (const one of errors) {
          const error = new GraphqlError(one.message, request);
          const fingerprint = ['{{ default }}', error.operationID];
          crashReporter.captureException({ error, extra: one, fingerprint });
        }
      }
      return new Promise((_, reject) => {
        errorUtils.handlePairloErrorCode(code, {
          onInvalidSessionError: async () => {
            await this.waitForSessionEnd(request, response, code);
            reject(new SessionEndedError());
          },
          onCommonError: () =>
            reject(new Error(JSON.stringify({ errorCode: code, message: first.message }))),
        });
      });
    };
  }

  /** One alert, however many requests fail at once. */
  private async waitForSessionEnd(
    request: NetworkRequest,
    response: GraphQLSingularResponse,
    code: PairloErrorCode,
  ) {
    // A late answer to a session that has ended already says nothing about today's, nor does one to nobody.
    const { Authorization: asked } = request.headers;
    const isOfToday = asked && asked === keyValueStorage.getString(STORAGE.SESSION_TOKEN);
    if (isOfToday) {
      this.sessionEnd ??= this.askToSignOut(response, code).finally(() => {
        this.sessionEnd = undefined;
      });
    }
    await this.sessionEnd;
  }

  private askToSignOut(response: GraphQLSingularResponse, code: PairloErrorCode) {
    // What the user has wanted themself needs no alert.
    if (keyValueStorage.getBoolean(STORAGE.IS_LEAVING)) return this.signOut();
    errorUtils.capture({
      error: new Error(`catch in fetch: ${code}`),
      extra: { data: JSON.stringify(response) },
    });
    return new Promise<void>((resolve) => {
      Alert.alert(
        i18n.t('logout.title'),
        i18n.t('errors.invalidToken'),
        [{ text: i18n.t('common.confirm'), onPress: () => this.signOut().then(resolve) }],
        { cancelable: false, onDismiss: resolve },
      );
    });
  }

  private async signOut() {
    try {
      await this.endSession();
    } catch (error) {
      errorUtils.capture({ error, message: 'session end error' });
    }
  }
}

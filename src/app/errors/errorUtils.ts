/*
 * Turns whatever was thrown into a plain name, message and stack for the crash reporter, and tells
 * the server's refusals from other failures. Reports go through `normalizeError` on their way out
 * of `capture`. `handleCustomError` reads a refusal from the error's message as JSON and gives its
 * callback the result; it reports nothing itself, so that is left to the callback.
 */
import { crashReporter } from '#/platform/crashReporter';
import { splash } from '#/platform/splash';
import { type GraphQLCustomError, isCustomError, type PairloErrorCode } from './PairloErrorCode';

export type CommonError = { name: string; message: string; stack?: string };

type CustomErrorResult =
  { isCustomError: true; error: GraphQLCustomError } | { isCustomError: false; error: unknown };

const normalizeError = (
  error: unknown,
  message?: string,
  stackTrace?: string | null,
): CommonError => {
  const isError = error instanceof Error;
  // A thrown value that is no `Error` is told by its JSON: `{ code: 5 }` with the message 'sync'
  // becomes 'sync : {"code":5}'.
  const ownMessage = isError ? error.message : JSON.stringify(error);
  return {
    name: isError ? error.name : 'Unknown Error',
    message: message ? `${message} : ${ownMessage}` : ownMessage,
    stack: stackTrace || (isError ? error.stack : undefined),
  };
};

type Report = { error: unknown; message?: string; extra?: unknown; stackTrace?: string | null };

/** Reports a failure that the code goes on from. `message` names the place. */
const capture = ({ error, message, extra, stackTrace }: Report) => {
  const report = (one: unknown) =>
    crashReporter.captureException({ error: normalizeError(one, message, stackTrace), extra });
  report(error);
  // An array is reported as a whole and then item by item, so two errors in one array make three
  // reports.
  if (Array.isArray(error)) error.forEach(report);
};

const handlePairloErrorCode = (
  code: PairloErrorCode,
  handlers: { onInvalidSessionError: () => void; onCommonError: () => void },
) => {
  splash.hide();
  if (code === 'AU0001' || code === 'AU0002') handlers.onInvalidSessionError();
  else handlers.onCommonError();
};

/** An error handler for a mutation or fetch that tells the server's refusals from other failures. */
const handleCustomError =
  (callback: (result: CustomErrorResult) => void) =>
  (error: Error): void => {
    let refusal: unknown;
    try {
      refusal = JSON.parse(error.message);
    } catch (parseFailure) {
      // The callback gets the parser's error here, so a caller that needs the first one keeps it,
      // as `explainFailure` does.
      callback({ isCustomError: false, error: parseFailure });
      return;
    }
    if (isCustomError(refusal)) {
      const { errorCode, message } = refusal;
      callback({ isCustomError: true, error: { errorCode, message } });
    } else callback({ isCustomError: false, error });
  };

export const errorUtils = { normalizeError, capture, handlePairloErrorCode, handleCustomError };

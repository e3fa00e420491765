/*
 * Checks at run time whether an unknown value is a refusal by the server, and narrows its type if
 * so. The code table is the one source: both the type of the codes and the check on them come from
 * its keys, so a new line there extends both. Two shapes are known, a list of errors with the code
 * under extensions and a single object with errorCode at its top.
 */
import { array, enums, number, optional, pattern, string, type } from 'superstruct';
import { isoDateTime } from '#/utils/isoDateTime';

/** Every refusal that the app knows, by the code that the server gives it. */
const PAIRLO_ERROR_CODES = {
  AU0001: 'INVALID_SESSION_ERROR',
  AU0002: 'INVALID_JWT_TOKEN_ERROR',
  CE0001: 'INTERNAL_SERVER_ERROR',
  CP0001: 'ALREADY_CONNECTED_COUPLE',
  CF0001: 'ALREADY_PROCESSING_REQUEST',
  SP0001: 'INSUFFICIENT_PEBBLE_ERROR',
  SP0002: 'INSUFFICIENT_RUBY_ERROR',
  SP0003: 'DUPLICATE_PURCHASE_OBJET_ITEM_ERROR',
  SP0004: 'DUPLICATE_PURCHASE_PET_SKIN_ERROR',
  QA0002: 'CANNOT_TRANSLATE_WITH_GOOGLE_API_ERROR',
  QA0003: 'USER_REACHED_BOOKMARK_LIMIT',
  SP0005: 'DUPLICATE_RUBY_RECEIPT',
} as const;
/**
 * The keys, such as 'AU0001', not the names beside them.
 */
export type PairloErrorCode = keyof typeof PAIRLO_ERROR_CODES;

export type PairloPayloadError = { message: string; extensions: { code: PairloErrorCode } };
export type GraphQLCustomError = { errorCode: PairloErrorCode; message?: string };

const errorCode = enums(Object.keys(PAIRLO_ERROR_CODES) as PairloErrorCode[]);

/**
 * Fields beyond these are let through, but a listed one has to fit: optional admits a missing
 * severity, not null or 'INFO'.
 */
const payloadErrors = array(
  type({
    message: string(),
    locations: optional(array(type({ line: number(), column: number() }))),
    severity: optional(enums(['CRITICAL', 'ERROR', 'WARNING'])),
    path: optional(array(string())),
    extensions: type({
      uuid: optional(pattern(string(), /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i)),
      name: optional(string()),
      message: optional(string()),
      timestamp: optional(isoDateTime()),
      code: errorCode,
      status: optional(number()),
      stack: optional(string()),
      stacktrace: optional(array(string())),
    }),
  }),
);
const customError = type({ errorCode, message: optional(string()) });

/**
 * An empty list passes too, so look at the length before reading the first error. One entry with
 * an unknown code makes the whole list fail.
 */
export const isListOfPairloErrors = (value: unknown): value is PairloPayloadError[] =>
  payloadErrors.is(value);

export const isCustomError = (value: unknown): value is GraphQLCustomError => customError.is(value);

/** Every refusal that the app knows, by the code that the server gives it. */
export const PAIRLO_ERROR_CODES = {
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
export type PairloErrorCode = keyof typeof PAIRLO_ERROR_CODES;

export type PairloPayloadError = { message: string; extensions: { code: PairloErrorCode } };
export type GraphQLCustomError = { errorCode: PairloErrorCode; message?: string };

// Plain functions instead of zod: they run before the first screen, and zod would be a third of its script.
type Schema = (value: unknown) => boolean;

const text: Schema = (value) => typeof value === 'string';
const number: Schema = (value) => typeof value === 'number';
const like =
  (pattern: RegExp): Schema =>
  (value) =>
    typeof value === 'string' && pattern.test(value);
const optional =
  (schema: Schema): Schema =>
  (value) =>
    value === undefined || schema(value);
const list =
  (schema: Schema): Schema =>
  (value) =>
    Array.isArray(value) && value.every((item) => schema(item));
const object =
  (fields: Record<string, Schema>): Schema =>
  (value) =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries(fields).every(([name, schema]) => schema((value as typeof fields)[name]));

const pairloErrorCode: Schema = (value) =>
  typeof value === 'string' && Object.hasOwn(PAIRLO_ERROR_CODES, value);

const pairloPayloadError = object({
  message: text,
  locations: optional(list(object({ line: number, column: number }))),
  severity: optional(like(/^(CRITICAL|ERROR|WARNING)$/)),
  path: optional(list(text)),
  extensions: object({
    uuid: optional(like(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i)),
    name: optional(text),
    message: optional(text),
    timestamp: optional(like(/^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?Z$/)),
    code: pairloErrorCode,
    status: optional(number),
    stack: optional(text),
    stacktrace: optional(list(text)),
  }),
});

export const isListOfPairloErrors = list(pairloPayloadError) as (
  value: unknown,
) => value is PairloPayloadError[];

export const isCustomError = object({ errorCode: pairloErrorCode, message: optional(text) }) as (
  value: unknown,
) => value is GraphQLCustomError;

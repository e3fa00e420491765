import { useContentEncoding as contentEncoding } from '@whatwg-node/server';
import {
  type ExecutionArgs,
  type ExecutionResult,
  executeSync,
  GraphQLError,
  getOperationAST,
} from 'graphql';
import { createYoga, type Plugin } from 'graphql-yoga';
import { readDocuments } from './documents.ts';
import type { Domain } from './domain.ts';
import { findKeptAnswer, keepAnswer } from './keptAnswers.ts';
import { schemaOf } from './schema.ts';
import { inTransaction, type World } from './world.ts';

type Asked = { world: World; origin: string; request: Request };

const REQUEST_LIMIT = 128 * 1024;

const faultIn = (path: GraphQLError['path'], error: unknown) => {
  console.error(error);
  return new GraphQLError('Something went wrong in the server.', {
    path: path?.slice(0, 1),
    extensions: { code: 'CE0001' },
  });
};

/** The app knows its own codes alone, and what went wrong inside the server is none of its business. */
const withCode = (error: GraphQLError) => {
  if (/^[A-Z]{2}\d{4}$/.test(String(error.extensions.code))) return error;
  if (error.path) return faultIn(error.path, error.originalError);
  const { http } = error.extensions;
  return new GraphQLError(error.message, { extensions: { http, code: 'CF0001' } });
};

const isFault = ({ extensions }: GraphQLError) => extensions.code === 'CE0001';

/**
 * Every resolver is synchronous, so no request ever sees another one half done. A refusal takes back its own field, a
 * fault the whole request.
 */
const execute = ({ world, origin, request }: Asked, args: ExecutionArgs): ExecutionResult => {
  const authorization = request.headers.get('authorization');
  const timeZone = request.headers.get('time-zone') ?? undefined;
  const isChange = getOperationAST(args.document, args.operationName)?.operation === 'mutation';
  const key = request.headers.get('idempotency-key');
  const asked = isChange && key ? { key, variables: args.variableValues } : undefined;
  let errors: GraphQLError[] | undefined;
  try {
    return inTransaction(world, { origin, authorization, timeZone }, (contextValue) => {
      const { answer, formerIds = [] } = asked ? findKeptAnswer(contextValue, asked) : {};
      if (answer) return { data: answer };
      contextValue.formerIds = formerIds;
      const { tokenHash } = contextValue;
      const { data, errors: raised } = executeSync({ ...args, contextValue });
      errors = raised?.map(withCode);
      if (errors?.some(isFault)) throw new Error('This request has to be taken back.');
      if (errors) return { errors, data };
      // Signing in begins another session, and its answer holds the token.
      const isSameSession = tokenHash && tokenHash === contextValue.tokenHash;
      if (asked && data && isSameSession) keepAnswer(contextValue, asked, data);
      return { data };
    });
  } catch (error) {
    return { errors: errors ?? [faultIn(undefined, error)], data: null };
  }
};

const ruledByTheServer: Plugin<Asked> = {
  onExecute({ args, setExecuteFn }) {
    setExecuteFn(() => execute(args.contextValue as Asked, args as ExecutionArgs));
  },
  onResultProcess({ result }) {
    if (!('errors' in result) || !result.errors) return;
    Object.assign(result, {
      errors: result.errors.map((error) => withCode(error as GraphQLError)),
    });
  },
};

export const createGraphqlHandler = (domains: Domain[]) =>
  createYoga<{ world: World; origin: string }>({
    schema: schemaOf(domains),
    plugins: [readDocuments(), ruledByTheServer, contentEncoding()],
    parserAndValidationCache: false,
    maxRequestBodySize: REQUEST_LIMIT,
    cors: false,
    graphiql: false,
    landingPage: false,
    multipart: false,
    maskedErrors: false,
  });

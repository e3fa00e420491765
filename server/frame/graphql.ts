import { useContentEncoding as contentEncoding } from '@whatwg-node/server';
import { type ExecutionArgs, type ExecutionResult, executeSync, GraphQLError } from 'graphql';
import { createYoga, type Plugin } from 'graphql-yoga';
import { Refusal } from './refusal.ts';
import { schema } from './schema.ts';
import { inTransaction, type World } from './world.ts';

type Asked = { world: World; origin: string; request: Request };

const REQUEST_LIMIT = 128 * 1024;

/** The app knows its twelve codes and reads no list index in a path. */
const asRefusal = (error: GraphQLError) => {
  if (error.originalError instanceof Refusal || error instanceof Refusal) return error;
  const isFault = error.path && error.originalError;
  if (isFault) console.error(error.originalError);
  return new GraphQLError(isFault ? 'Something went wrong in the server.' : error.message, {
    path: error.path?.slice(0, 1),
    extensions: { ...error.extensions, code: isFault ? 'CE0001' : 'CF0001' },
  });
};

class Fault extends Error {
  result: ExecutionResult;
  constructor(result: ExecutionResult) {
    super();
    this.result = result;
  }
}

/** Every resolver is synchronous, so no request ever sees another one half done. */
const execute = ({ world, origin, request }: Asked, args: ExecutionArgs) => {
  const authorization = request.headers.get('authorization');
  try {
    return inTransaction(world, { origin, authorization }, (contextValue) => {
      const result = executeSync({ ...args, contextValue });
      const errors = result.errors?.map(asRefusal);
      const answer = errors ? { ...result, errors } : result;
      if (errors?.some(({ extensions }) => extensions.code === 'CE0001')) throw new Fault(answer);
      return answer;
    });
  } catch (error) {
    if (error instanceof Fault) return error.result;
    throw error;
  }
};

const ruledByTheServer: Plugin<Asked> = {
  onExecute({ args, setExecuteFn }) {
    setExecuteFn(() => execute(args.contextValue as Asked, args as ExecutionArgs));
  },
  onResultProcess({ result }) {
    if ('errors' in result && result.errors) {
      Object.assign(result, {
        errors: result.errors.map((error) => asRefusal(error as GraphQLError)),
      });
    }
  },
};

export const graphqlHandler = createYoga<{ world: World; origin: string }>({
  schema,
  plugins: [ruledByTheServer, contentEncoding()],
  maxRequestBodySize: REQUEST_LIMIT,
  cors: false,
  graphiql: false,
  landingPage: false,
  multipart: false,
  maskedErrors: false,
});

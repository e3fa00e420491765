import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Context } from './world.ts';

export type Visit = {
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
  transact<Result>(work: (context: Context) => Result): Result;
};

/**
 * What a domain serves beside GraphQL, by method and path: 'POST /social/token'. An asterisk stands for any last part.
 * The result is sent as JSON; a route without one has answered by itself.
 */
export type Routes = Record<string, (visit: Visit) => unknown>;

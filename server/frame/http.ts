import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { isIP } from 'node:net';
import { type Domain, keepUp } from './domain.ts';
import { serveFile } from './files.ts';
import { createGraphqlHandler } from './graphql.ts';
import { HttpError } from './httpError.ts';
import { answer, readJson } from './json.ts';
import { Refusal } from './refusal.ts';
import { settingsOf } from './settings.ts';
import { type Context, inTransaction, type World } from './world.ts';

/** What the domains answer. Costly to make, and the same in every world. */
export const createService = (domains: Domain[]) => ({
  graphql: createGraphqlHandler(domains),
  routes: new Map(domains.flatMap(({ routes = {} }) => Object.entries(routes))),
});

type Hosts = {
  service: ReturnType<typeof createService>;
  worldFor(hostname: string): World;
  /** A name besides localhost and plain addresses under which phones may reach this server. */
  ownName?: string;
  isTest?: boolean;
};

const hostOf = (request: IncomingMessage) =>
  URL.parse(`http://${request.headers.host}`) ?? new URL('http://localhost');

/**
 * The sign-in takes anybody's word, so no other site may speak to this server through a visitor's browser: neither from
 * its own pages nor under a name of its own that leads here.
 */
const isForeign = (request: IncomingMessage, { ownName }: Hosts) => {
  const { host, hostname } = hostOf(request);
  const isKnown =
    hostname === 'localhost' ||
    hostname.endsWith('.localhost') ||
    isIP(hostname.replace(/^\[|\]$/g, '')) > 0 ||
    hostname === ownName;
  const { origin } = request.headers;
  return !isKnown || (origin !== undefined && URL.parse(origin)?.host !== host);
};

const serve = async (request: IncomingMessage, response: ServerResponse, hosts: Hosts) => {
  if (isForeign(request, hosts)) throw new HttpError(403, 'This address is not served.');
  const { hostname, origin } = hostOf(request);
  const url = URL.parse(`${origin}${request.url}`);
  if (!url) throw new HttpError(400, 'This is no address.');
  const { pathname } = url;
  const world = hosts.worldFor(hostname);
  const { authorization } = request.headers;
  const transact = <Result>(work: (context: Context) => Result) =>
    inTransaction(world, { origin, authorization }, work);

  switch (`${request.method} ${pathname}`) {
    case 'POST /graphql':
      return hosts.service.graphql(request, response, { world, origin });
    case 'GET /events': {
      const session = transact((context) => ({
        userId: context.callerId,
        tokenHash: context.tokenHash ?? '',
      }));
      const lastHeard = request.headers['last-event-id']?.toString();
      return world.phones.connect({ ...session, lastHeard }, response);
    }
    case 'GET /settings':
      return answer(response, settingsOf(world));
  }
  const { routes } = hosts.service;
  const route =
    routes.get(`${request.method} ${pathname}`) ??
    routes.get(`${request.method} ${pathname.replace(/[^/]+$/, '*')}`);
  if (route) {
    const result = await route({ request, response, url, transact });
    return result === undefined ? undefined : answer(response, result);
  }
  if (hosts.isTest && request.method === 'POST') {
    if (pathname === '/test/clock') {
      world.clock.forward(Number((await readJson(request)).forward));
      transact(keepUp);
      return answer(response, { now: world.clock.now() });
    }
    if (pathname === '/test/settings') {
      Object.assign(world.settings, await readJson(request));
      return answer(response, world.settings);
    }
  }
  return serveFile(request, response, url);
};

const statusOf = (error: unknown) => {
  if (error instanceof HttpError) return error.status;
  if (error instanceof URIError) return 400;
  if (!(error instanceof Refusal)) return 500;
  return String(error.extensions.code).startsWith('AU') ? 401 : 400;
};

/** A press after a pause needn't wait for a new connection, nor meet one that is just being closed. */
const IDLE_CONNECTION = 60_000;

export const createHttpServer = (hosts: Hosts) =>
  createServer({ keepAliveTimeout: IDLE_CONNECTION }, (request, response) => {
    serve(request, response, hosts).catch((error: Error) => {
      const status = statusOf(error);
      if (status === 500) console.error(error);
      if (response.headersSent) return response.destroy();
      const message = status === 500 ? 'Something went wrong in the server.' : error.message;
      answer(response, { message }, status);
    });
  });

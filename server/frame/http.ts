import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { isIP } from 'node:net';
import { fileURLToPath } from 'node:url';
import { callerOf } from '../domains/membership.ts';
import { announcePairloTimes } from '../domains/pairloTime.ts';
import { socialAccounts, socialToken } from '../domains/social.ts';
import { serveFile } from './files.ts';
import { graphqlHandler } from './graphql.ts';
import { Refusal } from './refusal.ts';
import { type Context, inTransaction, type World } from './world.ts';

const folder = (name: string) => fileURLToPath(new URL(`../../${name}`, import.meta.url));
const app = folder('dist');
const media = folder('server/media');

/** Read anew each time, so that a change shows with the next start of a phone. */
const readSettings = () =>
  JSON.parse(readFileSync(new URL('../settings.json', import.meta.url), 'utf8'));

const BODY_LIMIT = 16 * 1024;

type Hosts = {
  worldFor(hostname: string): World;
  /** A name besides localhost and plain addresses under which phones may reach this server. */
  ownName?: string;
  isTest?: boolean;
};

class HttpError extends Error {
  status: number;
  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

const answer = (response: ServerResponse, value: unknown, status = 200) => {
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(JSON.stringify(value));
};

const readJson = async (request: IncomingMessage): Promise<Record<string, unknown>> => {
  // A foreign page can't send this type without being asked for permission first, which nobody gets.
  if (!request.headers['content-type']?.startsWith('application/json')) {
    throw new HttpError(415, 'This request has to be JSON.');
  }
  let text = '';
  for await (const part of request.setEncoding('utf8')) {
    text += part;
    if (text.length > BODY_LIMIT) throw new HttpError(413, 'This request is too long.');
  }
  try {
    return Object(JSON.parse(text));
  } catch {
    throw new HttpError(400, 'This request is no JSON.');
  }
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
  const { pathname, searchParams } = new URL(request.url ?? '/', origin);
  const world = hosts.worldFor(hostname);
  const { authorization } = request.headers;
  const transact = <Result>(work: (context: Context) => Result) =>
    inTransaction(world, { origin, authorization }, work);

  switch (`${request.method} ${pathname}`) {
    case 'POST /graphql':
      return graphqlHandler(request, response, { world, origin });
    case 'GET /events': {
      const session = transact((context) => ({
        userId: callerOf(context).id,
        tokenHash: context.tokenHash ?? '',
      }));
      return world.phones.connect(session.userId, session.tokenHash, response);
    }
    case 'GET /settings':
      return answer(response, { ...readSettings(), ...world.settings });
    case 'GET /social/accounts': {
      const provider = searchParams.get('provider');
      return answer(
        response,
        transact((context) => socialAccounts(context, provider)),
      );
    }
    case 'POST /social/token': {
      const account = await readJson(request);
      return answer(
        response,
        transact((context) => socialToken(context, account)),
      );
    }
  }
  if (hosts.isTest && request.method === 'POST') {
    if (pathname === '/test/clock') {
      world.clock.forward(Number((await readJson(request)).forward));
      transact(announcePairloTimes);
      return answer(response, { now: world.clock.now() });
    }
    if (pathname === '/test/settings') {
      Object.assign(world.settings, await readJson(request));
      return answer(response, world.settings);
    }
  }
  if (request.method !== 'GET' && request.method !== 'HEAD') {
    throw new HttpError(404, 'There is nothing here.');
  }

  // A foreign page that frames the app could lead a visitor's presses astray.
  response.setHeader('content-security-policy', "frame-ancestors 'self'");
  response.setHeader('x-content-type-options', 'nosniff');
  const path = decodeURIComponent(pathname);
  // The app's own addresses may end in a moment, such as 2024-01-10T09:30:00.000Z.
  const isFile = /\.[a-z]\w*$/i.test(path);
  if (path.startsWith('/media/')) {
    const isVersioned = searchParams.has('v');
    if (await serveFile(request, response, media, path.slice(6), { isVersioned })) return;
  } else {
    if (await serveFile(request, response, app, path)) return;
    // Any other address is a page of the app, which finds its way by itself.
    if (!isFile && (await serveFile(request, response, app, 'index.html'))) return;
  }
  throw new HttpError(404, isFile ? 'There is no such file.' : 'The app is not built yet.');
};

const statusOf = (error: unknown) => {
  if (error instanceof HttpError) return error.status;
  if (error instanceof URIError) return 400;
  if (!(error instanceof Refusal)) return 500;
  return String(error.extensions.code).startsWith('AU') ? 401 : 400;
};

export const createHttpServer = (hosts: Hosts) =>
  createServer((request, response) => {
    serve(request, response, hosts).catch((error: Error) => {
      const status = statusOf(error);
      if (status === 500) console.error(error);
      if (response.headersSent) return response.destroy();
      const message = status === 500 ? 'Something went wrong in the server.' : error.message;
      answer(response, { message }, status);
    });
  });

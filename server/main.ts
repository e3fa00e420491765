import { accessSync, constants, mkdirSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { domains } from './domains/registry.ts';
import { dataFolder as defaultFolder } from './frame/dataFolder.ts';
import { keepUp } from './frame/domain.ts';
import { createHttpServer, createService } from './frame/http.ts';
import { giveUp, listen, type Place, urlOf } from './frame/place.ts';
import { createWorld, inTransaction, type World } from './frame/world.ts';

type Settings = {
  port?: number;
  /** Without one, the server listens on this machine alone. */
  host?: string;
  /** Holds all data in one file. */
  dataFolder?: string;
  /** Listens on this socket file in place of a port. */
  socket?: string;
  /** Keeps a world of its own, in memory, for each host label: "w7" for mina.w7.localhost. */
  isTest?: boolean;
};

const KEEP_UP_EVERY = 10_000;

const service = createService(domains);

const openData = (folder: string) => {
  try {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    accessSync(folder, constants.W_OK);
    return createWorld(join(folder, 'pairlo.sqlite'), domains);
  } catch (error) {
    const { message } = error as Error;
    throw new Error(`Pairlo can't use its data in ${resolve(folder)}: ${message}`);
  }
};

/** Claims its port and opens its data, or fails with a sentence for whoever starts it. */
export const startServer = async ({
  port = Number(process.env.PORT || 4000),
  // Browsers ask in small letters, whatever the machine calls itself.
  host = process.env.HOST?.toLowerCase() || undefined,
  dataFolder = defaultFolder,
  socket,
  isTest = false,
}: Settings = {}) => {
  const worlds = new Map<string, World>();
  const worldFor = (hostname: string) => {
    const name = (isTest && /([^.]+)\.localhost$/.exec(hostname)?.[1]) || '';
    const world =
      worlds.get(name) ?? (isTest ? createWorld(':memory:', domains) : openData(dataFolder));
    worlds.set(name, world);
    return world;
  };
  const servers: Server[] = [];
  const serveAt = async (place: Place) => {
    const server = createHttpServer({ service, worldFor, isTest, ownName: host });
    const address = await listen(server, place);
    servers.push(server);
    return address;
  };
  let url = 'http://localhost';
  if (socket) {
    rmSync(socket, { force: true });
    await serveAt({ path: socket });
  } else {
    const address = await serveAt({ port, host: host ?? '127.0.0.1' });
    url = urlOf(address, host);
    if (!host) {
      // `localhost` may lead to either address of this machine; one without IPv6 does well without the second.
      await serveAt({ port: address.port, host: '::1' }).catch((error) => {
        if (error.code === 'EADDRINUSE') throw error;
      });
    }
  }
  // A damaged data file is better heard of now than with the first request.
  worldFor('localhost');

  const upkeep = setInterval(() => {
    for (const world of worlds.values()) {
      try {
        inTransaction(world, { origin: url }, keepUp);
      } catch (error) {
        console.error(error);
      }
    }
  }, KEEP_UP_EVERY);

  const other = url.replace('localhost', '127.0.0.1');
  return {
    url,
    /** Each browser storage is a phone of its own. */
    greeting: host
      ? `Pairlo is ready: open ${url} on both phones`
      : `Pairlo is ready: ${url} is one partner's phone, ${other} the other's`,
    async close() {
      clearInterval(upkeep);
      for (const server of servers) {
        server.close();
        server.closeAllConnections();
      }
      for (const { database } of worlds.values()) database.close();
    },
  };
};

if (import.meta.main) {
  const { values } = parseArgs({
    options: { socket: { type: 'string' }, test: { type: 'boolean' } },
  });
  const { socket, test: isTest } = values;
  const { greeting } = await startServer({ socket, isTest }).catch(giveUp);
  if (!socket && !isTest) console.log(greeting);
}

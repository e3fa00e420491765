import { mkdirSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { domains } from './domains/registry.ts';
import { dataFolder as defaultFolder } from './frame/dataFolder.ts';
import { keepUp } from './frame/domain.ts';
import { createHttpServer, createService } from './frame/http.ts';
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

type Place = { port: number; host: string } | { path: string };

const listen = (server: Server, place: Place) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', ({ code, message }: NodeJS.ErrnoException) => {
      const isTaken = code === 'EADDRINUSE' && 'port' in place;
      const hint = `Port ${isTaken && place.port} is taken. Choose another one: PORT=4001 npm start`;
      reject(Object.assign(new Error(isTaken ? hint : message), { code }));
    });
    server.listen(place, resolve);
  });

export const startServer = async ({
  port = Number(process.env.PORT ?? 4000),
  host = process.env.HOST,
  dataFolder = defaultFolder,
  socket,
  isTest = false,
}: Settings = {}) => {
  const worlds = new Map<string, World>();
  const openWorld = () => {
    if (isTest) return createWorld(':memory:', domains);
    mkdirSync(dataFolder, { recursive: true, mode: 0o700 });
    return createWorld(join(dataFolder, 'pairlo.sqlite'), domains);
  };
  const worldFor = (hostname: string) => {
    const name = (isTest && /([^.]+)\.localhost$/.exec(hostname)?.[1]) || '';
    const world = worlds.get(name) ?? openWorld();
    worlds.set(name, world);
    return world;
  };
  // A damaged data file is better heard of now than with the first request.
  worldFor('localhost');

  const servers: Server[] = [];
  const serveAt = async (place: Place) => {
    const server = createHttpServer({ service, worldFor, isTest, ownName: host });
    await listen(server, place);
    servers.push(server);
    return server.address() as AddressInfo;
  };
  let url = 'http://localhost';
  if (socket) {
    rmSync(socket, { force: true });
    await serveAt({ path: socket });
  } else {
    const address = await serveAt({ port, host: host ?? '127.0.0.1' });
    url = `http://localhost:${address.port}`;
    if (!host) {
      // `localhost` may lead to either address of this machine; one without IPv6 does well without the second.
      await serveAt({ port: address.port, host: '::1' }).catch((error) => {
        if (error.code === 'EADDRINUSE') throw error;
      });
    }
  }
  if (!isTest && !socket) console.log(`Pairlo is ready: ${url}`);

  const upkeep = setInterval(() => {
    for (const world of worlds.values()) {
      try {
        inTransaction(world, { origin: url }, keepUp);
      } catch (error) {
        console.error(error);
      }
    }
  }, KEEP_UP_EVERY);

  return {
    url,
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
  await startServer({ socket: values.socket, isTest: values.test });
}

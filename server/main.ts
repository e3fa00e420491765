import { mkdirSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { announcePairloTimes } from './domains/pairloTime.ts';
import { createHttpServer } from './frame/http.ts';
import { createWorld, inTransaction, type World } from './frame/world.ts';

type Settings = {
  port?: number;
  /** Without one, the server listens on this machine alone. */
  host?: string;
  /** Holds all data in one file; without a folder, everything is gone with the server. */
  dataFolder?: string;
  /** Listens on this socket file in place of a port. */
  socket?: string;
  /** Keeps a world of its own for each host label: "w7" for mina.w7.localhost. */
  isTest?: boolean;
};

const ANNOUNCE_EVERY = 10_000;

type Place = { port: number; host: string } | { path: string };

const listen = (server: Server, place: Place) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(place, resolve);
  });

export const startServer = async ({ port = 0, host, dataFolder, socket, isTest }: Settings) => {
  const worlds = new Map<string, World>();
  const openWorld = () => {
    if (!dataFolder || isTest) return createWorld(':memory:');
    mkdirSync(dataFolder, { recursive: true });
    return createWorld(join(dataFolder, 'pairlo.sqlite'));
  };
  const worldFor = (hostname: string) => {
    const name = (isTest && /([^.]+)\.localhost$/.exec(hostname)?.[1]) || '';
    const world = worlds.get(name) ?? openWorld();
    worlds.set(name, world);
    return world;
  };
  // A damaged data file is better heard of now than with the first request.
  worldFor('localhost');

  const newServer = () => createHttpServer({ worldFor, isTest, ownName: host });
  const first = newServer();
  const servers = [first];
  if (socket) {
    rmSync(socket, { force: true });
    await listen(first, { path: socket });
  } else {
    await listen(first, { port, host: host ?? '127.0.0.1' });
  }
  const address = first.address() as AddressInfo | string;
  const url = typeof address === 'string' ? address : `http://localhost:${address.port}`;

  if (!host && typeof address === 'object') {
    // `localhost` may lead to either address of this machine; one without IPv6 does well without the second.
    const second = newServer();
    await listen(second, { port: address.port, host: '::1' }).then(
      () => servers.push(second),
      (error: NodeJS.ErrnoException) => {
        if (error.code === 'EADDRINUSE') throw error;
      },
    );
  }

  const announcing = setInterval(() => {
    for (const world of worlds.values()) inTransaction(world, { origin: url }, announcePairloTimes);
  }, ANNOUNCE_EVERY);

  return {
    url,
    async close() {
      clearInterval(announcing);
      await Promise.all(
        servers.map((server) => {
          const closed = new Promise((resolve) => server.close(resolve));
          server.closeAllConnections();
          return closed;
        }),
      );
      for (const { database } of worlds.values()) database.close();
    },
  };
};

if (import.meta.main) {
  const { values } = parseArgs({
    options: { socket: { type: 'string' }, test: { type: 'boolean' } },
  });
  const { PORT = '4000', HOST, PAIRLO_DATA = '.data' } = process.env;
  const server = await startServer({
    port: Number(PORT),
    host: HOST,
    dataFolder: PAIRLO_DATA,
    socket: values.socket,
    isTest: values.test,
  });
  console.log(`Pairlo is ready: ${server.url}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit()));
  }
}

import { type AddressInfo, isIPv6, type Server } from 'node:net';
import { networkInterfaces } from 'node:os';

export type Place = { port: number; host: string } | { path: string };

/** What whoever starts the server can do about it. */
const explain = ({ code, message }: NodeJS.ErrnoException, place: Place) => {
  if ('path' in place) return message;
  const { port, host } = place;
  switch (code) {
    case 'EADDRINUSE':
      return `Port ${port} is taken. Is Pairlo running already? If not, choose another one: PORT=${port + 1}`;
    case 'ERR_SOCKET_BAD_PORT':
      return 'PORT has to be a number up to 65535, such as 4001.';
    case 'EADDRNOTAVAIL':
    case 'ENOTFOUND':
      return `HOST has to be an address of this machine, and ${host} is none.`;
    default:
      return message;
  }
};

export const listen = async (server: Server, place: Place) => {
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(place, resolve);
  }).catch((error) => {
    throw Object.assign(new Error(explain(error, place)), { code: error.code });
  });
  return server.address() as AddressInfo;
};

/** How other devices call this machine when it listens to all of them. */
const nameOnNetwork = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;

/** Where phones find a server that listens at this host. */
export const urlOf = ({ port }: AddressInfo, host = 'localhost') => {
  const name = ['0.0.0.0', '::'].includes(host) ? (nameOnNetwork() ?? 'localhost') : host;
  return `http://${isIPv6(name) ? `[${name}]` : name}:${port}`;
};

/** Whoever starts the server needs the sentence, not where in the code it stands. */
export const giveUp = ({ message }: Error) => {
  console.error(message);
  process.exit(1);
};

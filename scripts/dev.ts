// Hot reload on one port: Metro owns it and hands the server's paths on to a socket file.
import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { giveUp, listen } from '../server/frame/place.ts';
import { expoEnvironment, prepare, tellWebsite } from './build.ts';
import { root, run } from './run.ts';

const port = Number(process.env.PORT || 4000);
const socket = join(tmpdir(), `pairlo-${port}.sock`);

const trial = createServer();
await listen(trial, { port, host: '127.0.0.1' }).catch(giveUp);
trial.close();

await prepare();

let relay: NodeJS.Timeout | undefined;
const prepareAgain = () => {
  clearTimeout(relay);
  relay = setTimeout(() => {
    run('relay-compiler', ['relay.config.json'], { isQuiet: true }).catch(() => {});
    tellWebsite().catch(() => {});
  }, 100);
};
watch(join(root, 'src'), { recursive: true }, (_event, file) => {
  if (!file?.includes('__generated__')) prepareAgain();
});
watch(join(root, 'server'), (_event, file) => {
  if (file === 'schema.graphql') prepareAgain();
});

// Folders rather than its imports: it reads its schema and its pictures as files.
const readByServer = ['server', 'artwork', 'src/rules.ts', 'src/locales', 'src/utils'];

const { domains } = await import('../server/domains/registry.ts');
const routes = domains.flatMap(({ routes = {} }) => Object.keys(routes));
const paths = ['graphql', 'events', 'settings', 'media', ...routes.map((at) => at.split('/')[1])];

const { CI: _noHotReload, ...environment } = expoEnvironment;
const children = [
  spawn(
    'node',
    [
      ...readByServer.map((path) => `--watch-path=${path}`),
      '--watch-preserve-output',
      'server/main.ts',
      '--socket',
      socket,
    ],
    { cwd: root, stdio: 'inherit' },
  ),
  spawn('expo', ['start', '--web', '--localhost', '--port', String(port)], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      ...environment,
      BROWSER: 'none',
      PAIRLO_SOCKET: socket,
      PAIRLO_PATHS: paths.join('|'),
    },
  }),
];
const end = () => {
  for (const child of children) child.kill();
  process.exit();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
for (const child of children) child.on('close', end);

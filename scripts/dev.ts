// Hot reload on one port: Metro owns it and hands the server's paths on to a socket file.
import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { mkdir, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { expoEnvironment, prepare, tellWebsite } from './build.ts';
import { root, run } from './run.ts';

const port = process.env.PORT ?? '4000';
const socket = join(root, '.data/dev.sock');

await prepare();
await mkdir(join(root, '.data'), { recursive: true });
await rm(socket, { force: true });

let relay: NodeJS.Timeout | undefined;
watch(join(root, 'src'), { recursive: true }, (_event, file) => {
  if (!file || file.includes('__generated__')) return;
  clearTimeout(relay);
  relay = setTimeout(() => {
    run('relay-compiler', ['relay.config.json'], { isQuiet: true }).catch(() => {});
    tellWebsite().catch(() => {});
  }, 100);
});

const { CI: _noHotReload, ...environment } = expoEnvironment;
const children = [
  spawn(
    'node',
    ['--watch-path=server', '--watch-path=src/rules.ts', 'server/main.ts', '--socket', socket],
    {
      cwd: root,
      stdio: 'inherit',
    },
  ),
  spawn('expo', ['start', '--web', '--localhost', '--port', port], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...environment, BROWSER: 'none', PAIRLO_SOCKET: socket },
  }),
];
const end = () => {
  for (const child of children) child.kill();
  process.exit();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
for (const child of children) child.on('close', end);

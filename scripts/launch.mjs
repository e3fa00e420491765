// Runs a command with the right Node and all packages in place, so that a fresh clone needs nothing but `npm`.
// Plain JavaScript: whatever Node the machine has must be able to read it.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { constants } from 'node:os';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const ownNode = join(root, '.node/node_modules/node/bin');
const [major, minor] = process.versions.node.split('.').map(Number);
const isNodeRecent = major > 24 || (major === 24 && minor >= 9);

/** A command with a label is one to wait for: it tells how long it takes, and a signal ends it with all that follows. */
const run = (command, args, { label, ...options } = {}) =>
  new Promise((resolve, reject) => {
    const startedAt = Date.now();
    const child = spawn(command, args, { cwd: root, stdio: 'inherit', ...options });
    const alive = label
      ? setInterval(() => {
          console.log(`${label} … ${Math.round((Date.now() - startedAt) / 1000)} s`);
        }, 10_000)
      : undefined;
    const forward = (signal) => {
      if (!label) return child.kill(signal);
      // npm would finish its work first.
      child.kill('SIGKILL');
      process.exit(128 + constants.signals[signal]);
    };
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, forward);
    child.on('error', reject);
    child.on('close', (code, signal) => {
      clearInterval(alive);
      for (const name of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.off(name, forward);
      resolve(code ?? 128 + constants.signals[signal]);
    });
  });

const install = async (label, args) => {
  console.log(label);
  const code = await run('npm', [...args, '--no-audit', '--no-fund', '--loglevel=error'], {
    label,
  });
  if (code) {
    console.error(`${label}: failed. Is the npm registry within reach?`);
    process.exit(code);
  }
};

if (!isNodeRecent && !existsSync(ownNode)) {
  await install('Installing Node 24', ['install', '--prefix', '.node', 'node@24']);
}
const path = [
  ...(isNodeRecent ? [] : [ownNode]),
  join(root, 'node_modules/.bin'),
  process.env.PATH,
].join(delimiter);
process.env.PATH = path;

const lock = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex');
const installed = join(root, 'node_modules/.installed');
if (!existsSync(installed) || readFileSync(installed, 'utf8') !== lock) {
  await install('Installing packages', ['ci']);
  writeFileSync(installed, lock);
}

const [command, ...args] = process.argv.slice(2);
process.exit(await run(command, args));

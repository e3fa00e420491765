import { spawn } from 'node:child_process';
import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');

type Options = { env?: Record<string, string | undefined>; isQuiet?: boolean };

/** Runs a command in the project's folder; a quiet one prints only when it fails. */
export const run = (command: string, args: string[], { env, isQuiet = false }: Options = {}) =>
  new Promise<void>((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: isQuiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    let output = '';
    child.stdout?.on('data', (chunk) => {
      output += chunk;
    });
    child.stderr?.on('data', (chunk) => {
      output += chunk;
    });
    child.on('error', reject);
    child.on('close', (code) => {
      if (code === 0) return resolve();
      process.stdout.write(output);
      reject(new Error(`${command} ${args.join(' ')} ended with ${code}`));
    });
  });

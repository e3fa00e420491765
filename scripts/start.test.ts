import { equal, match } from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

test('both phones find the app, and a second start builds nothing', async (context) => {
  const PAIRLO_DATA = await mkdtemp(join(tmpdir(), 'pairlo-'));
  context.after(() => rm(PAIRLO_DATA, { recursive: true }));
  const start = async () => {
    const pairlo = spawn('npm', ['start', '--silent'], {
      env: { ...process.env, PAIRLO_DATA, PORT: '0' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    context.after(() => pairlo.kill());
    let said = '';
    for await (const chunk of pairlo.stdout) {
      said += chunk;
      if (said.includes('Pairlo is ready')) break;
    }
    const addresses = said.match(/http:\S+/g) ?? [];
    equal(addresses.length, 2);
    for (const address of addresses) match(await (await fetch(address)).text(), /<title>Pairlo/);
    pairlo.kill();
    return said;
  };
  await start();
  match(await start(), /^Pairlo is ready/);
});

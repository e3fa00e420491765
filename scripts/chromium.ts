import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { run } from './run.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isRunnable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const findInstalled = () =>
  [
    process.env.PAIRLO_CHROMIUM,
    ...(process.env.PATH ?? '')
      .split(delimiter)
      .flatMap((folder: string) => names.map((name) => join(folder, name))),
    chromium.executablePath(),
  ].find((file) => file && isRunnable(file));

/** The browser of the journeys: a setting, one on the path, or one installed now. */
export const findChromium = async () => {
  const installed = findInstalled();
  if (installed) return installed;
  console.log('Installing Chromium …');
  if (process.getuid?.() === 0 && isRunnable('/usr/bin/apt-get')) {
    await run('apt-get', ['update', '-qq'], { isQuiet: true });
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], {
      isQuiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  } else {
    await run('playwright', ['install', 'chromium'], { isQuiet: true });
  }
  const fresh = findInstalled();
  if (!fresh) throw new Error('No Chromium found. Name one in PAIRLO_CHROMIUM.');
  return fresh;
};

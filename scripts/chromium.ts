import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.ts';

/** Journeys take the browser without its window: they need a third of the time with it. */
const builds = {
  shell: {
    names: ['chromium-headless-shell', 'chrome-headless-shell'],
    ownOfPlaywright: ['--only-shell', 'chromium'],
  },
  whole: {
    names: ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'],
    ownOfPlaywright: ['--no-shell', 'chromium'],
  },
};

const isRunnable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const findInstalled = (names: string[]) =>
  [
    process.env.PAIRLO_CHROMIUM,
    ...(process.env.PATH ?? '')
      .split(delimiter)
      .flatMap((folder: string) => names.map((name) => join(folder, name))),
  ].find((file) => file && isRunnable(file));

/** A setting, one on the path, or one installed now; without a name it is Playwright's own. */
export const findChromium = async (build: keyof typeof builds): Promise<string | undefined> => {
  const { names, ownOfPlaywright } = builds[build];
  const installed = findInstalled(names);
  if (installed) return installed;
  if (process.getuid?.() === 0 && isRunnable('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    await run('apt-get', ['update', '-qq'], { isQuiet: true });
    await run('apt-get', ['install', '-y', '-qq', names[0] ?? ''], {
      isQuiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
    return findInstalled(names);
  }
  await run('playwright', ['install', ...ownOfPlaywright], { isQuiet: true });
};

// Measures the app against an empty page built with the same stack, in one run and on a slowed processor:
// how long until the first usable screen, script size, memory, and what the main screens cost.

import { mkdir, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import {
  connect,
  openQuestion,
  setPairloTime,
  signUp,
  takeDailyPebbles,
  takeWelcomePebbles,
} from '../e2e/steps.ts';
import { startServer } from '../server/main.ts';
import { buildWeb, compress, expoEnvironment } from './build.ts';
import { findChromium } from './chromium.ts';
import { root, run } from './run.ts';

const SLOWDOWN = 4;
const RUNS = 9;
const REST = 5_000;

const emptyPage = join(root, '.bench/empty');

const emptyFiles = {
  'package.json': '{ "name": "empty", "private": true, "type": "module", "main": "index.js" }',
  'app.json': '{ "expo": { "name": "Empty", "slug": "empty", "web": { "output": "single" } } }',
  'index.js': `import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';
registerRootComponent(() => createElement(Text, null, 'Empty'));
`,
  'metro.config.cjs': `const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(root)}];
module.exports = config;
`,
};

const buildEmptyPage = async () => {
  await rm(emptyPage, { recursive: true, force: true });
  await mkdir(emptyPage, { recursive: true });
  for (const [name, text] of Object.entries(emptyFiles))
    await writeFile(join(emptyPage, name), text);
  await symlink(join(root, 'node_modules'), join(emptyPage, 'node_modules'));
  await run('expo', ['export', '-p', 'web', '--output-dir', 'dist', emptyPage], {
    env: expoEnvironment,
    isQuiet: true,
  });
  await compress(join(emptyPage, 'dist'));
};

/** Serves the empty page compressed, as the Pairlo server does with the app. */
const serveEmptyPage = async () => {
  const server = createServer(async (request, response) => {
    const path = request.url === '/' ? '/index.html' : (request.url ?? '');
    const content = await readFile(join(emptyPage, `dist${path}.br`)).catch(() => null);
    const type = extname(path) === '.js' ? 'text/javascript' : 'text/html';
    response.writeHead(content ? 200 : 404, { 'content-type': type, 'content-encoding': 'br' });
    response.end(content);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { server, url: `http://localhost:${(server.address() as AddressInfo).port}/` };
};

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

type Start = { ms: number; scriptBytes: number; heapBytes: number };

/**
 * Opens the page as a phone does that has seen it before its cache was emptied. As Playwright inspects the page, Chromium
 * reads the whole script once more when React makes its first error objects: time that no user spends, in both apps.
 */
const measureStart = async (page: Page, url: string, usable: string): Promise<Start> => {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.clearBrowserCache');
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto('about:blank');
  await page.goto(url, { waitUntil: 'commit' });
  const ms = await page.evaluate(
    (text) =>
      new Promise<number>((resolve) => {
        const look = () => {
          const isThere =
            !document.getElementById('splash') && document.body?.textContent?.includes(text);
          if (isThere) requestAnimationFrame(() => resolve(performance.now()));
          else setTimeout(look, 4);
        };
        look();
      }),
    usable,
  );
  const scriptBytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
  );
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.waitForTimeout(500);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return { ms, scriptBytes, heapBytes: usedSize };
};

const measureStarts = async (targets: { page: Page; url: string; usable: string }[]) => {
  const starts: Start[][] = targets.map(() => []);
  for (let count = 0; count < RUNS; count++) {
    for (const [index, { page, url, usable }] of targets.entries()) {
      starts[index]?.push(await measureStart(page, url, usable));
    }
  }
  return starts.map((runs) => ({
    ms: median(runs.map(({ ms }) => ms)),
    scriptBytes: median(runs.map(({ scriptBytes }) => scriptBytes)),
    heapBytes: median(runs.map(({ heapBytes }) => heapBytes)),
  }));
};

/** Script time a second while nobody touches the page. */
const measureRest = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const scriptSeconds = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? Number.NaN;
  };
  await page.waitForTimeout(3_000);
  const before = await scriptSeconds();
  await page.waitForTimeout(REST);
  const after = await scriptSeconds();
  await session.detach();
  return ((after - before) * 1_000) / (REST / 1_000);
};

/** Frames that took more than 50 ms while something was done on the page. */
const countLongFrames = async (page: Page, act: () => Promise<unknown>) => {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(window, { frames });
    let last = performance.now();
    const tick = (now: number) => {
      frames.push(now - last);
      last = now;
      if (frames.length < 100_000) requestAnimationFrame(tick);
    };
    requestAnimationFrame(tick);
  });
  await act();
  await page.waitForTimeout(1_000);
  return page.evaluate(() => {
    const { frames } = window as unknown as { frames: number[] };
    return frames.filter((length) => length > 50).length;
  });
};

const openPhone = async (browser: Browser) =>
  browser.newPage({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2, hasTouch: true });

await Promise.all([buildWeb(), buildEmptyPage()]);
const [empty, pairlo, browser] = await Promise.all([
  serveEmptyPage(),
  startServer({ isTest: true }),
  findChromium().then((executablePath) => chromium.launch({ executablePath })),
]);
const port = new URL(pairlo.url).port;
const landingUrl = `http://new.localhost:${port}/`;
const homeUrl = `http://mina.home.localhost:${port}/`;

const [mina, jun, fresh, blank] = await Promise.all([
  openPhone(browser),
  openPhone(browser),
  openPhone(browser),
  openPhone(browser),
]);
await mina.goto(homeUrl);
await jun.goto(`http://jun.home.localhost:${port}/`);
await signUp(mina, 'Mina');
await signUp(jun, 'Jun', 'Apple');
await connect(mina, jun);
await setPairloTime(mina);
await takeWelcomePebbles(mina);
await takeDailyPebbles(mina);
await jun.close();

const [base, landing, home, room] = await measureStarts([
  { page: blank, url: empty.url, usable: 'Empty' },
  { page: fresh, url: landingUrl, usable: 'One question a day' },
  { page: mina, url: homeUrl, usable: 'Together for' },
  // The question that the pet asks comes with its room, which fades in after the page's first painting.
  { page: mina, url: homeUrl, usable: '?' },
]);

const row = (name: string, measured: Start | undefined) => {
  if (!measured || !base) return {};
  const times = (key: keyof Start) => `${(measured[key] / base[key]).toFixed(1)} ×`;
  return {
    [name]: {
      start: `${times('ms')} (${Math.round(measured.ms)} ms)`,
      script: `${times('scriptBytes')} (${Math.round(measured.scriptBytes / 1024)} KB)`,
      memory: `${times('heapBytes')} (${(measured.heapBytes / 2 ** 20).toFixed(1)} MB)`,
    },
  };
};
console.table({
  ...row('empty page', base),
  ...row('landing', landing),
  ...row('home', home),
  ...row('home with its room', room),
});

const landingRest = await measureRest(fresh);
const homeRest = await measureRest(mina);
const longFrames = await countLongFrames(mina, () => openQuestion(mina));
const questionRest = await measureRest(mina);
console.table({
  landing: { 'script at rest': `${landingRest.toFixed(1)} ms/s` },
  home: { 'script at rest': `${homeRest.toFixed(1)} ms/s` },
  question: {
    'script at rest': `${questionRest.toFixed(1)} ms/s`,
    'frames over 50 ms while it opens': longFrames,
  },
});

await browser.close();
await pairlo.close();
empty.server.close();

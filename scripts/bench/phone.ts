import { execFileSync } from 'node:child_process';
import { chmod, mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { findChromium } from '../chromium.ts';
import { root } from '../run.ts';

/** Starts a browser that has no more than a phone's two quick cores, where the system can hold it to them. */
export const findSlowChromium = async () => {
  const executablePath = (await findChromium('whole')) ?? chromium.executablePath();
  try {
    execFileSync('taskset', ['-c', '0,1', 'true']);
  } catch {
    console.log('Measured on all cores: this system has no `taskset`.');
    return executablePath;
  }
  const slow = join(root, '.bench/chromium');
  await mkdir(join(root, '.bench'), { recursive: true });
  await writeFile(slow, `#!/bin/sh\nexec taskset -c 0,1 '${executablePath}' "$@"\n`);
  await chmod(slow, 0o755);
  return slow;
};

export const SCREEN = {
  viewport: { width: 375, height: 812 },
  deviceScaleFactor: 2,
  hasTouch: true,
};
export const openPhone = async (browser: Browser) => browser.newPage(SCREEN);

/** Script time a second while nobody touches the page. */
export const measureRest = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const scriptSeconds = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? Number.NaN;
  };
  await page.waitForTimeout(3_000);
  const before = await scriptSeconds();
  await page.waitForTimeout(5_000);
  const after = await scriptSeconds();
  await session.detach();
  return ((after - before) * 1_000) / 5;
};

/** Frames that took more than 50 ms while something was done on the page. */
export const countLongFrames = async (page: Page, act: () => Promise<unknown>) => {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(window, { frames });
    let last = performance.now();
    const tick = (now: number) => {
      frames.push(now - last);
      last = now;
      if (Object.is(Reflect.get(window, 'frames'), frames)) requestAnimationFrame(tick);
    };
    requestAnimationFrame(tick);
  });
  await act();
  await page.waitForTimeout(1_000);
  return page.evaluate(() => {
    const { frames } = window as unknown as { frames: number[] };
    Object.assign(window, { frames: undefined });
    return frames.filter((length) => Math.round(length) > 50).length;
  });
};

/** What the page holds in memory, without what it has let go of. */
export const measureHeap = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
};

/** What it costs to do something on the page. */
export const measureWhile = async (page: Page, act: () => Promise<unknown>) => {
  const before = await measureHeap(page);
  let requests = 0;
  const count = () => {
    requests += 1;
  };
  page.on('request', count);
  const frames = await countLongFrames(page, act);
  page.off('request', count);
  const grown = (await measureHeap(page)) - before;
  return {
    'frames over 50 ms': frames,
    requests,
    'memory grown': `${(grown / 2 ** 20).toFixed(1)} MB`,
    elements: await page.locator('*').count(),
  };
};

/** Lets what lies there fly past for some seconds, as fast as a strong thumb throws it. */
export const fling = async (page: Page, towards: 'up' | 'down', y = 600) => {
  await page.mouse.move(300, y);
  for (let count = 0; count < 400; count++) {
    await page.mouse.wheel(0, towards === 'up' ? 130 : -130);
    await page.waitForTimeout(13);
  }
};

/** Turns card after card towards the left. */
export const swipe = async (page: Page, times: number) => {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((x) => ({ x, y: 300 })),
    });
  for (let count = 0; count < times; count++) {
    await touch('touchStart', 60);
    for (let x = 90; x < 300; x += 30) await touch('touchMove', x);
    await touch('touchEnd');
    await page.waitForTimeout(250);
  }
  await session.detach();
};

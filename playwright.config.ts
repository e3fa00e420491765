import { defineConfig } from '@playwright/test';

const port = Number(process.env.PAIRLO_TEST_PORT);

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // What fails once on a busy machine is walked again, and called flaky in the report.
  retries: 1,
  // Beside other work a journey of two phones takes its time.
  timeout: 240_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    timezoneId: 'Europe/Berlin',
    actionTimeout: 10_000,
    // Recording costs a good third of the processor's time.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: process.env.PAIRLO_CHROMIUM,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: {
    command: `node server/main.ts --test`,
    env: { PORT: String(port) },
    url: `http://localhost:${port}/`,
    reuseExistingServer: false,
  },
  metadata: { port },
});

/*
 * Runs a server of its own and kills it in the middle of three requests: the first query of the
 * app, the question and the saving of an answer. Each time the page must say so, and go on once
 * the server is started again. Port and data folder are chosen once and shared by all starts, so
 * the page finds the same address and the same account.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { freePort } from '../scripts/freePort.ts';
import { openQuestion, saveAnswer, signUp, writeAnswer } from './steps.ts';

const answer = 'Words that must not get lost.';
let port: number;
let data: string;
let server: ChildProcess | undefined;

const start = async () => {
  server = spawn('node', ['server/main.ts'], {
    env: { ...process.env, PORT: String(port), PAIRLO_DATA: data },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The first output is the sign that the server is up; without this wait the page could ask too
  // early.
  if (server.stdout) await once(server.stdout, 'data');
};

const kill = async () => {
  server?.kill('SIGKILL');
  // A process that a signal has already ended sends no second `exit`, and waiting for one would
  // hang.
  if (server && server.signalCode === null) await once(server, 'exit');
};

/** The server dies the moment that this request is on its way. */
const killDuring = async (phone: Page, operation: string, isReady?: Promise<unknown>) => {
  // Set before the waiting below, so that a second request of the same kind doesn't kill again.
  // After a restart the repeated request passes through to the new server.
  let isDone = false;
  await phone.route('**/graphql', async (route) => {
    if (!isDone && route.request().postData()?.includes(operation)) {
      isDone = true;
      await isReady;
      await kill();
    }
    // The request really goes out and meets a closed port, just as in a true outage.
    await route.continue();
  });
};

test.beforeAll(async () => {
  port = await freePort();
  data = await mkdtemp(join(tmpdir(), 'pairlo-'));
  await start();
});

test.afterAll(async () => {
  await kill();
  await rm(data, { recursive: true, force: true });
});

test('a server that goes away loses nothing, and the app finds it again', async ({ page }) => {
  await page.goto(`http://localhost:${port}/`);
  await signUp(page, 'Mina');

  // The page asks before its script is there, which a routed browser doesn't keep.
  const script = page.waitForResponse(/\/index-\w+\.js$/).then((response) => response.finished());
  await killDuring(page, 'query AppInitQuery', script);
  await page.reload();
  await expect(page.getByText(/Check your network connection/)).toBeVisible();
  await start();
  // No reload here: the app has to try again by itself, and gets some time for it.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible({ timeout: 20_000 });

  await killDuring(page, 'query Qna');
  await openQuestion(page);
  await expect(page.getByText(/Check your network connection/)).toBeVisible();
  await start();
  await expect(page.getByRole('button', { name: /Tap here to answer/ })).toBeVisible({
    timeout: 20_000,
  });

  await writeAnswer(page, 'Puppy eyes', answer);
  await killDuring(page, 'mutation QnaSaveQnaAnswerMutation');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText(/There was an error while saving your answer/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The failed save must leave the words in the field, because the next save sends them from
  // there.
  await expect(page.getByRole('textbox')).toHaveValue(answer);
  await start();
  await saveAnswer(page);
  await expect(page.getByText(answer)).toBeVisible();
});

import { ReadableStream } from 'node:stream/web';
import { TextDecoder, TextEncoder } from 'node:util';
import { BroadcastChannel, locks } from 'node:worker_threads';
import { waitFor } from '@testing-library/react';
import type { AppStateName } from './appState';

Object.assign(globalThis, { TextDecoder, BroadcastChannel });

/** Keeps each message until a phone names it, or a later one. */
const server = { lines: new Set<(id: string) => void>(), waiting: [] as string[] };
const send = (id: string) => {
  server.waiting.push(id);
  for (const line of server.lines) line(id);
};
globalThis.fetch = (async (_: string, { headers, signal }: RequestInit) => {
  const last = new Headers(headers).get('Last-Event-ID') ?? '';
  server.waiting.splice(0, server.waiting.indexOf(last) + 1);
  const body = new ReadableStream({
    start(stream) {
      const line = (id: string) =>
        stream.enqueue(new TextEncoder().encode(`data: ${JSON.stringify({ id, data: {} })}\n\n`));
      server.waiting.forEach(line);
      server.lines.add(line);
      signal?.addEventListener('abort', () => {
        server.lines.delete(line);
        stream.error(signal.reason);
      });
    },
  });
  return { ok: true, status: 200, body };
}) as unknown as typeof fetch;

/** A browser tab: all of them share the storage, but no modules. */
const openTab = () => {
  const listeners = new Set<(state: AppStateName) => void>();
  const appState = {
    current: 'active' as AppStateName,
    subscribe(listener: (state: AppStateName) => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const turn = (state: AppStateName) => () => {
    appState.current = state;
    for (const listener of listeners) listener(state);
  };
  const heard: string[] = [];
  let close = () => {};
  let banner = () => undefined;
  jest.isolateModules(() => {
    jest.doMock('./appState', () => ({ appState }));
    const { openPushLine } = require('./pushLine');
    const { showBanner, useBanner } = require('./standIn/banner');
    banner = () => useBanner.getState().shown?.id;
    const receive = ({ id }: { id: string }) => {
      heard.push(id);
      if (appState.current !== 'active') showBanner({ id });
    };
    close = openPushLine('Bearer mina', { receive, onReconnect() {} });
  });
  return { heard, banner, close, hide: turn('background'), show: turn('active') };
};

test.each([
  ['with locks', locks],
  ['without locks', undefined],
])('%s, tabs share one line, and each hears all news once', async (_, value) => {
  localStorage.clear();
  server.waiting = [];
  Object.defineProperty(navigator, 'locks', { value, configurable: true });
  const tabs = [openTab()];
  const news: string[] = [];
  const tell = async (id: string) => {
    await waitFor(() => expect(server.lines.size).toBe(1));
    send(id);
    news.push(id);
    for (const { heard } of tabs)
      await waitFor(() => expect(heard).toEqual(news.slice(-heard.length)));
    await waitFor(() => expect(tabs.every(({ heard }) => heard.at(-1) === id)).toBe(true));
  };
  const banners = () => tabs.map(({ banner }) => banner());

  await tell('1');
  for (let count = 2; count <= 7; count++) {
    tabs.at(-1)?.hide();
    tabs.push(openTab());
    await tell(`${count}`);
  }
  await waitFor(() => expect(banners()).toEqual(tabs.map(() => undefined)));

  tabs.at(-1)?.hide();
  await tell('nobody looks');
  expect(banners()).toEqual(tabs.map(() => 'nobody looks'));
  tabs[1]?.show();
  await waitFor(() =>
    expect(banners()).toEqual(tabs.map((_, place) => (place === 1 ? 'nobody looks' : undefined))),
  );

  tabs.splice(1, 1)[0]?.close();
  // Without locks nobody hears of its end, and the news wait at the server.
  if (!value) tabs[0]?.show();
  await tell('one tab less');
  expect(tabs[0]?.heard).toEqual(news);
  for (const { close } of tabs) close();
  await waitFor(() => expect(server.lines.size).toBe(0));
});

test('a page that is being left asks for no line again', async () => {
  const request = jest
    .fn(() => new Promise(() => {}))
    .mockRejectedValueOnce(new DOMException('Its lock was stolen.', 'AbortError'))
    .mockRejectedValueOnce(new DOMException('The page is gone.', 'InvalidStateError'));
  Object.defineProperty(navigator, 'locks', { value: { request }, configurable: true });
  const { close } = openTab();
  await new Promise((resolve) => setTimeout(resolve));
  close();
  expect(request).toHaveBeenCalledTimes(2);
});

import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { RelayEnvironmentProvider } from 'react-relay';
import { createMockEnvironment, MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnaQuery } from '#/__generated__/QnaQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { coupleQuery } from '#/operations/couple/Couple';
import { qnaQuery } from '#/operations/qna/Qna';
import * as ads from '#/platform/ads';
import { PhoneHost } from '#/platform/standIn/PhoneHost';
import { draftStorage } from '#/storage/draftStorage';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { QnaAnswerPostOrganizer } from './QnaAnswerPostOrganizer';

const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 44, right: 0, bottom: 34, left: 0 };
const id = btoa('QnaNode:7');
const question = {
  id,
  number: 7,
  createdAt: '2026-05-04T12:00:00Z',
  generatedAt: null,
  myAnswer: null,
  partnerAnswer: null,
};
const partner = { subset: { __typename: 'ActiveUserSubset', nickname: 'Jun' } };

function Page({ onClose }: { onClose: () => void }) {
  const qna = useLoadedQuery<QnaQuery>(qnaQuery, { id });
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  return (
    qna &&
    couple && <QnaAnswerPostOrganizer qnaQueryRef={qna} coupleQueryRef={couple} onClose={onClose} />
  );
}

const openPage = async () => {
  const environment = createMockEnvironment();
  const onClose = jest.fn();
  const answers = {
    QnaNode: () => question,
    CoupleNode: () => ({ createdAt: '2026-01-01T00:00:00Z', partner }),
  };
  environment.mock.queuePendingOperation(qnaQuery, { id });
  environment.mock.queuePendingOperation(coupleQuery, {});
  for (let query = 0; query < 2; query++) {
    environment.mock.queueOperationResolver((operation) =>
      MockPayloadGenerator.generate(operation, answers),
    );
  }
  render(
    <RelayEnvironmentProvider environment={environment}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <PairloThemeProvider>
          <Page onClose={onClose} />
          <PhoneHost />
        </PairloThemeProvider>
      </SafeAreaProvider>
    </RelayEnvironmentProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(100));
  return { ...environment.mock, onClose };
};

const press = (name: string) => {
  const buttons = screen.getAllByRole('button', { name });
  fireEvent.click(buttons.at(-1) as HTMLElement);
};
const pause = (ms = 600) => act(() => jest.advanceTimersByTimeAsync(ms));
const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
const write = (value: string) => fireEvent.change(field(), { target: { value } });

const writeAnswer = async (text: string) => {
  press('Love you, muah!');
  press('OK');
  await pause();
  write(text);
};

const listeners = new Set<(event: ads.AdEvent) => void>();
const tell = (event: ads.AdEvent) => {
  for (const listener of [...listeners]) listener(event);
};
const subscribe = (listener: (event: ads.AdEvent) => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

beforeEach(() => {
  jest.useFakeTimers();
  draftStorage.clearAll();
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const saveAnswer = async () => {
  press('Save');
  await pause();
  const save = screen.getAllByRole('button', { name: 'Save' }).at(-1) as HTMLElement;
  act(() => {
    save.click();
    save.click();
  });
};

test('a failed request keeps the text, also through a killed app, and a second one sends it', async () => {
  const first = await openPage();
  await writeAnswer('  You warmed\n\nmy shoes ');
  await saveAnswer();

  const sent = first
    .getAllOperations()
    .filter(({ request }) => request.node.params.operationKind === 'mutation');
  expect(sent.map(({ request }) => request.variables)).toEqual([
    { input: { id, text: 'You warmed\nmy shoes', emotion: 'KISS' } },
  ]);
  await act(async () => first.rejectMostRecentOperation(new Error('offline')));
  press('OK');
  expect(first.onClose).not.toHaveBeenCalled();
  expect(field().value).toBe('  You warmed\n\nmy shoes ');
  cleanup();

  const second = await openPage();
  expect(field().value).toBe('You warmed\nmy shoes');
  await saveAnswer();
  await act(async () =>
    second.resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
  );
  expect(draftStorage.getAllKeys()).toEqual([]);
});

test('an answer that was saved though its confirmation got lost can be changed at once', async () => {
  const server = await openPage();
  await writeAnswer('You warmed my');
  await saveAnswer();
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  const myAnswer = { text: 'You warmed my', emotion: 'KISS' };
  await act(async () =>
    server.resolveMostRecentOperation((operation) =>
      MockPayloadGenerator.generate(operation, { QnaNode: () => ({ ...question, myAnswer }) }),
    ),
  );
  press('OK');
  write('You warmed my shoes');
  await saveAnswer();
  const { request } = server.getMostRecentOperation();
  expect(request.node.params.name).toBe('QnaEditQnaAnswerMutation');
});

test('leaving while the answer is on its way closes the page once', async () => {
  const { onClose, resolveMostRecentOperation } = await openPage();
  await writeAnswer('Hello');
  await saveAnswer();
  await pause();
  press('Back');
  press('Exit');
  await act(async () =>
    resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
  );
  await pause();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(draftStorage.getAllKeys()).toEqual([]);
});

test.each([
  ['closed', async () => tell({ type: 'closed' })],
  ['not shown', () => Promise.reject(new Error('No ad'))],
  ['broken off', async () => tell({ type: 'error', error: new Error('Lost') })],
])('the page closes after an ad that was %s', async (_, show) => {
  const ad = { isLoaded: true, load: jest.fn(), show, subscribe };
  jest.spyOn(ads, 'createAd').mockReturnValue(ad);
  const { onClose, resolveMostRecentOperation } = await openPage();
  await writeAnswer('Hello');
  await saveAnswer();
  await act(async () =>
    resolveMostRecentOperation((operation) => MockPayloadGenerator.generate(operation)),
  );
  expect(onClose).not.toHaveBeenCalled();
  await pause();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('an offer declined while its ad is still loading shows none', async () => {
  const ad = { isLoaded: false, load: jest.fn(), show: jest.fn(async () => {}), subscribe };
  jest.spyOn(ads, 'createAd').mockReturnValue(ad);
  await openPage();
  await writeAnswer('Hello');
  press('Limit x2');
  await pause();
  press('Limit x2');
  press('Cancel');
  await act(async () => tell({ type: 'loaded' }));
  expect(ad.show).not.toHaveBeenCalled();
});

import { act, render, renderHook } from '@testing-library/react';
import { type ReactNode, Suspense } from 'react';
import { Text } from 'react-native';
import { type PreloadedQuery, RelayEnvironmentProvider, usePreloadedQuery } from 'react-relay';
import { createMockEnvironment } from 'relay-test-utils';
import type { UserRemainAdCountQuery } from '#/__generated__/UserRemainAdCountQuery.graphql';
import { userRemainAdCountQuery, userSignOutMutation } from '#/operations/user/User';
import { useLoadedQuery } from './useLoadedQuery';
import { useMutation } from './useMutation';

let environment = createMockEnvironment();
beforeEach(() => {
  environment = createMockEnvironment();
});

function App({ children }: { children: ReactNode }) {
  return (
    <RelayEnvironmentProvider environment={environment}>
      <Suspense fallback={<Text>loading</Text>}>{children}</Suspense>
    </RelayEnvironmentProvider>
  );
}

function Page() {
  const query = useLoadedQuery<UserRemainAdCountQuery>(userRemainAdCountQuery, {});
  return query && <Count query={query} />;
}

function Count({ query }: { query: PreloadedQuery<UserRemainAdCountQuery> }) {
  const { userStatus } = usePreloadedQuery<UserRemainAdCountQuery>(userRemainAdCountQuery, query);
  return <Text>{userStatus?.remainAdRewardCount}</Text>;
}

describe('a page that loads its query', () => {
  const answer = () =>
    environment.mock.resolveMostRecentOperation({
      data: { userStatus: { id: 'status', remainAdRewardCount: 4 } },
    });

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('draws a quick answer without a loading animation', async () => {
    render(<Page />, { wrapper: App });
    expect(document.body.textContent).toBe('');
    await act(async () => answer());
    expect(document.body.textContent).toBe('4');
    expect(environment.mock.getAllOperations()).toEqual([]);
  });

  test('shows a loading animation while the answer takes its time', async () => {
    render(<Page />, { wrapper: App });
    await act(async () => jest.advanceTimersByTime(150));
    expect(document.body.textContent).toBe('loading');
    await act(async () => {
      answer();
      jest.advanceTimersByTime(300);
    });
    expect(document.body.textContent).toBe('4');
  });
});

test('a double press acts once, another press after the answer again', async () => {
  const { result } = renderHook(() => useMutation(userSignOutMutation), { wrapper: App });
  const onError = jest.fn();
  const press = () => result.current[0]({ variables: {}, onError });

  act(() => {
    press();
    press();
  });
  act(press);
  expect(environment.mock.getAllOperations()).toHaveLength(1);

  act(() => environment.mock.rejectMostRecentOperation(new Error('offline')));
  expect(onError).toHaveBeenCalledTimes(1);
  act(press);
  expect(environment.mock.getAllOperations()).toHaveLength(1);
});

test('an answer that lacks what was asked for is a failure', () => {
  const { result } = renderHook(() => useMutation(userSignOutMutation), { wrapper: App });
  const onCompleted = jest.fn();
  const onError = jest.fn();
  act(() => result.current[0]({ variables: {}, onCompleted, onError }));
  act(() =>
    environment.mock.resolveMostRecentOperation({
      data: { signout: null },
      errors: [{ message: 'no' }],
    }),
  );
  expect(onError).toHaveBeenCalledWith(new Error('no'));
  expect(onCompleted).not.toHaveBeenCalled();
});

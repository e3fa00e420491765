/*
 * Checks the counting hook and the confirm card, alone and inside its modal, on a fake clock.
 * Moving that clock by hand drives the animation frames and the pause between presses alike. Each
 * move is wrapped in act, so that the state it changes is on screen before the next expectation.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { MineralConfirmModal, type MineralConfirmModalHandle } from './MineralConfirmModal';
import { MineralConfirmPopupBox } from './MineralConfirmPopupBox';
import { useCountingNumber } from './useCountingNumber';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a counter counts to its new amount in whole numbers, and then rests', () => {
  const counter = renderHook(({ amount }) => useCountingNumber(amount), {
    initialProps: { amount: 12.7 },
  });
  // Only the number returned is rounded down; the hook itself counts on from 12.7.
  expect(counter.result.current).toBe(12);

  counter.rerender({ amount: 140 });
  act(() => jest.advanceTimersByTime(200));
  // A third of the 600 ms has passed, but the count is fast at first and slows down, so it already
  // stands near 100.
  const underWay = counter.result.current;
  expect(underWay).toBeGreaterThan(12);
  expect(underWay).toBeLessThan(140);
  expect(underWay % 1).toBe(0);

  act(() => jest.advanceTimersByTime(1_000));
  expect(counter.result.current).toBe(140);
  // The last step asks for no further frame, so nothing is left running.
  expect(jest.getTimerCount()).toBe(0);
});

test('a reward is taken once for two quick presses, and ends when its pebbles have landed', () => {
  const [onPressConfirm, onEndAnimation] = [jest.fn(), jest.fn()];
  render(
    <SafeAreaProvider>
      <PairloThemeProvider>
        <MineralConfirmPopupBox amount={3} {...{ onPressConfirm, onEndAnimation }} />
      </PairloThemeProvider>
    </SafeAreaProvider>,
  );
  const press = () => fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  press();
  // Long enough for the flight to end, yet still within the pause of 2,000 ms.
  act(() => jest.advanceTimersByTime(1_900));
  press();
  expect([onPressConfirm, onEndAnimation].map((call) => call.mock.calls.length)).toEqual([1, 1]);
  // Exactly 2,000 ms since the first press, which is no longer below the pause.
  act(() => jest.advanceTimersByTime(100));
  press();
  expect(onPressConfirm).toHaveBeenCalledTimes(2);
});

test('the next reward is taken even if it opens while the last one fades out', () => {
  const onPressConfirm = jest.fn();
  const modal = createRef<MineralConfirmModalHandle>();
  render(
    <SafeAreaProvider>
      <PairloThemeProvider>
        <MineralConfirmModal ref={modal} amount={3} onPressConfirm={onPressConfirm} />
      </PairloThemeProvider>
    </SafeAreaProvider>,
  );
  // Each opening gives the card a new key and with it a fresh pause, so the second press counts
  // however soon it follows.
  for (const count of [1, 2]) {
    act(() => modal.current?.open());
    act(() => jest.advanceTimersByTime(500));
    fireEvent.click(screen.getByRole('button', { name: 'OK' }));
    expect(onPressConfirm).toHaveBeenCalledTimes(count);
    while (screen.queryByRole('button', { name: 'OK' })) act(() => jest.advanceTimersByTime(50));
  }
});

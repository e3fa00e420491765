/*
 * Checks how Snackbar and a dialog share the screen: the message hides while a question is open,
 * then starts its time over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Alert } from '#/platform/alert';
import { showSnackbar } from '#/platform/snackbar';
import { PhoneHost } from '#/platform/standIn/PhoneHost';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { Snackbar } from './Snackbar';

// Fake timers let the test step through the waiting times exactly.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a message covers no question, and has its whole time once that is answered', () => {
  render(
    <SafeAreaProvider>
      <PairloThemeProvider>
        <PhoneHost />
        <Snackbar isQuiet={false} />
      </PairloThemeProvider>
    </SafeAreaProvider>,
  );
  const isShown = () => screen.queryByText('Jun has written') !== null;
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  act(() => showSnackbar({ text: 'Jun has written' }));
  pass(1_000);
  expect(isShown()).toBe(true);
  act(() => Alert.alert('Delete it?'));
  pass(10_000);
  expect(isShown()).toBe(false);

  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  // The message had already stood for 1,000 ms before the question. It still stands 1,400 ms after
  // the answer, so the count began anew; 100 ms more make 1,500, and it is gone.
  pass(1_400);
  expect(isShown()).toBe(true);
  pass(100);
  expect(isShown()).toBe(false);
});

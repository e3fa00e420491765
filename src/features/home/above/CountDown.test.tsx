/*
 * Checks that the countdown shows whole hours and minutes, padded to two digits, on a clock that
 * stands still.
 */
import { render, screen } from '@testing-library/react';
import { ICONS } from '#/ui/pictures/icons';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { CountDown } from './CountDown';

const SECOND = 1_000;
const MINUTE = 60 * SECOND;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Seconds are cut off, not rounded: 50 seconds past 05 : 07 do not make it 05 : 08, and 40 seconds
// read 00 : 00.
test.each([
  [(23 * 60 + 59) * MINUTE, '23 : 59'],
  [(5 * 60 + 7) * MINUTE + 50 * SECOND, '05 : 07'],
  [40 * SECOND, '00 : 00'],
])('%d ms read %s', (left, text) => {
  render(
    <PairloThemeProvider>
      <CountDown baseTime={new Date(Date.now() + left)} icon={ICONS.LETTER} />
    </PairloThemeProvider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
});

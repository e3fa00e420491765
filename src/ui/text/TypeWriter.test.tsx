/*
 * Moves a fake clock through `TypeWriter` and reads what it reveals.
 */
import { act, render } from '@testing-library/react';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { TypeWriter } from './TypeWriter';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('reveals whole letters one by one, and a new text from its beginning', () => {
  const typeWriter = (text: string) => (
    <PairloThemeProvider>
      <TypeWriter text={text} />
    </PairloThemeProvider>
  );
  const { container, rerender } = render(typeWriter('Hi 🐣!'));
  // The first child is the visible part; the hidden rest follows in its own element.
  const shown = () => container.querySelector('[aria-label]')?.firstChild?.textContent;
  const seen = [0, 50, 50, 50].map((time) => {
    act(() => jest.advanceTimersByTime(time));
    return shown();
  });
  // Two letters show at once, then one more every 50 ms. The emoji is one letter, though two
  // UTF-16 units long.
  expect(seen).toEqual(['Hi', 'Hi ', 'Hi 🐣', 'Hi 🐣!']);

  rerender(typeWriter('Bye'));
  expect(shown()).toBe('By');
});

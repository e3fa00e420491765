/*
 * Checks that no line is left behind when the text of `TextLines` changes.
 */
import { render } from '@testing-library/react';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { TextLines } from './TextLines';

test('equal lines give way to others', () => {
  const draw = (text: string) => (
    <PairloThemeProvider>
      <TextLines>{text}</TextLines>
    </PairloThemeProvider>
  );
  // Keys made from the text would be the same for both lines.
  const { container, rerender } = render(draw('La\nLa'));
  rerender(draw('Encore'));
  expect(container.textContent).toBe('Encore');
});

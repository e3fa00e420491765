/*
 * Checks that a button which had the focus before an Overlay opened has it again once the Overlay
 * goes, and is still a Tab stop.
 */
import { render, screen } from '@testing-library/react';
import { Touchable } from '#/ui/buttons/Touchable';
import { Overlay } from './Overlay';

function Page({ isOpen = false }) {
  return (
    <>
      <Touchable accessibilityLabel="open" />
      {isOpen && (
        <Overlay>
          <Touchable accessibilityLabel="close" />
        </Overlay>
      )}
    </>
  );
}

test('Tab still reaches a button whose popup has closed', () => {
  const { rerender } = render(<Page />);
  const opener = screen.getByRole('button', { name: 'open' });
  opener.focus();
  rerender(<Page isOpen />);
  // Moves the focus into the popup, so that closing removes the focused element.
  screen.getByRole('button', { name: 'close' }).focus();
  rerender(<Page />);
  expect(document.activeElement).toBe(opener);
  expect(opener.tabIndex).toBe(0);
});

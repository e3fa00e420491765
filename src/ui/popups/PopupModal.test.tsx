/*
 * Checks that a PopupModal reopened during its fade-out mounts its content afresh, so that typed
 * text is gone.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { PopupModal } from './PopupModal';

test('what opens again while it fades out holds nothing of the last time', () => {
  const draw = (visible: boolean) => (
    <PairloThemeProvider>
      <PopupModal visible={visible} label="Letter">
        <input />
      </PopupModal>
    </PairloThemeProvider>
  );
  const { rerender } = render(draw(true));
  const field = () => screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(field(), { target: { value: 'Dear Jun' } });
  // Nothing waits between this render and the next, so the popup reopens before its fade-out ends.
  rerender(draw(false));
  rerender(draw(true));
  expect(field().value).toBe('');
});

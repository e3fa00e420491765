import { render } from '@testing-library/react';
import { useLayoutEffect, useRef } from 'react';
import { useFocusReturn } from './focus';

function Popup() {
  const box = useRef<HTMLDivElement>(null);
  useFocusReturn();
  useLayoutEffect(() => box.current?.focus(), []);
  return <div ref={box} role="dialog" tabIndex={-1} />;
}

test('after popups that follow each other, the focus is back where the first one took it', () => {
  const page = (popup: string) => (
    <>
      <main tabIndex={-1}>
        <button type="button" aria-label="Exchange" />
      </main>
      {popup && <Popup key={popup} />}
    </>
  );
  const { rerender, getByRole } = render(page(''));
  const button = getByRole('button');
  button.focus();
  for (const popup of ['offer', 'done']) {
    rerender(page(popup));
    expect(getByRole('dialog')).toBe(document.activeElement);
  }
  rerender(page(''));
  expect(document.activeElement).toBe(button);
});

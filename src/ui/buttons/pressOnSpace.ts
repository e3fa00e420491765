import type { KeyboardEvent } from 'react';

/** The browser's presses by keyboard know buttons only; boxes and choices need this for the space key. */
export const pressOnSpace = (press: () => void): object => ({
  onKeyDownCapture(event: KeyboardEvent) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press();
  },
});

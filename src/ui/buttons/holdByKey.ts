import type { KeyboardEvent } from 'react';

/** No key is pressed long. These do what a finger does by holding; Enter only where a press has nothing else to do. */
export const holdByKey = (hold: () => void, hasPress: boolean): object => {
  const keys = ['Delete', 'Backspace', ...(hasPress ? [] : ['Enter'])];
  return {
    // The browser's presses keep the event to themselves.
    onKeyDownCapture(event: KeyboardEvent) {
      if (!keys.includes(event.key) || event.repeat) return;
      // What opens now would get the press, too.
      event.preventDefault();
      hold();
    },
  };
};

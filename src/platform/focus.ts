import { type KeyboardEvent, useEffect, useState } from 'react';

/** What covers others stands after them in the document. */
const LAYERS = 'main, [role="dialog"]';

// Older browsers can't tell what is hidden; there, everything else counts as in sight.
const isInSight = (element: Element) =>
  element.isConnected && !element.closest('[inert]') && (element.checkVisibility?.() ?? true);

/** Gives the keyboard's focus to the first of these in a browser that is in sight, unless something in sight has it. */
export const giveFocus = (...elements: (HTMLElement | null | undefined)[]) => {
  const { activeElement, body } = document;
  if (activeElement && activeElement !== body && isInSight(activeElement)) return;
  elements.find((element) => element && isInSight(element))?.focus({ preventScroll: true });
};

/** One popup can open from another that is gone by the end: then the focus returns to where the first one took it. */
let beforeAll: HTMLElement | null = null;

/** For what takes the focus in a browser: once it closes, the focus returns to where it was. */
export const useFocusReturn = () => {
  // While drawing, as a field inside takes the focus before any effect.
  const [before] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(() => {
    if (before?.closest(LAYERS)?.matches('main')) beforeAll = before;
    return () => {
      // A press in here may have opened a page that hides what had the focus.
      const layers = document.querySelectorAll<HTMLElement>(LAYERS);
      giveFocus(before, beforeAll, ...[...layers].reverse());
    };
  }, [before]);
};

const CAN_FOCUS = 'a[href], button:not(:disabled), input, textarea, select, [tabindex="0"]';

/** From the last place in a layer, Tab leads to its first one, and back. */
export const keepTabInside = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== 'Tab') return;
  const places = [...event.currentTarget.querySelectorAll<HTMLElement>(CAN_FOCUS)];
  const [first, last] = [places[0], places.at(-1)];
  const edge = event.shiftKey ? first : last;
  if (document.activeElement !== edge && document.activeElement !== event.currentTarget) return;
  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
};

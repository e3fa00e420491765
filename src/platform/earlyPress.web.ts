import { type RefObject, useLayoutEffect } from 'react';

const FIRST_MOMENT_MS = 400;
const DOUBLE_PRESS_MS = 500;
const FINGERTIP = 30;
const PRESSABLE = 'button, a, input, textarea, [role], [tabindex]';
const FIELD = 'input, textarea';
const EARLY = '[data-early]';

/**
 * For what comes in above the rest: in its first moment it can be scrolled, but takes no press.
 * `public/index.html` keeps finger and mouse away from what is marked here.
 */
export const useNoEarlyPress = (view: RefObject<unknown>, isNew = true) =>
  useLayoutEffect(() => {
    if (!isNew) return;
    const { dataset } = view.current as HTMLElement;
    dataset.early = '';
    setTimeout(() => delete dataset.early, FIRST_MOMENT_MS);
  }, [view, isNew]);

let pressed: Element | null = null;
let lastClick = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
let lastKeyAt = Number.NEGATIVE_INFINITY;

/** The second press of a double one is meant for what took the first, whatever lies there by now. */
const take = (event: Event, isSecond: boolean) => {
  const button = (event.target as Element).closest(PRESSABLE);
  if (!isSecond || button === pressed || button?.matches(FIELD)) {
    pressed = button;
    return;
  }
  event.preventDefault();
  event.stopImmediatePropagation();
};

const takeClick = (event: PointerEvent) => {
  // Keys and scripts press without a place.
  if (!event.detail) return;
  const click = { at: event.timeStamp, x: event.clientX, y: event.clientY };
  const isNear = Math.hypot(click.x - lastClick.x, click.y - lastClick.y) < FINGERTIP;
  const isQuick = click.at - lastClick.at < DOUBLE_PRESS_MS;
  lastClick = click;
  // A mouse counts its clicks itself, a finger doesn't everywhere.
  take(event, event.detail > 1 || (event.pointerType !== 'mouse' && isNear && isQuick));
};

const takeKey = (event: KeyboardEvent) => {
  const isPress = event.key === 'Enter' || event.key === ' ';
  const isQuick = event.timeStamp - lastKeyAt < DOUBLE_PRESS_MS;
  // Whoever has moved on in between means the next press.
  lastKeyAt = isPress ? event.timeStamp : Number.NEGATIVE_INFINITY;
  const isEarly = (event.target as Element).closest(EARLY) !== null;
  if (isPress) take(event, isQuick || isEarly);
};

/** A page may open with a field ready to write in, and a press beside it would close the keyboard again. */
const keepFocus = (event: MouseEvent) => {
  const target = event.target as Element;
  if (target.closest(EARLY) && !target.closest(FIELD)) event.preventDefault();
};

// Before the page's own listeners.
addEventListener('mousedown', keepFocus, true);
addEventListener('click', takeClick, true);
addEventListener('keydown', takeKey, true);

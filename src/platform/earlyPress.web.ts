import { type RefObject, useLayoutEffect } from 'react';

const FIRST_MOMENT_MS = 400;
const DOUBLE_PRESS_MS = 500;
/** Presses that follow each other faster than this are all one, however many. */
const BURST_MS = 300;
const FINGERTIP = 30;
const PRESSABLE = 'button, a, input, textarea, [role], [tabindex]';
const FIELD = 'input, textarea';
const EARLY = '[data-early]';
/** Dots lie close together and a wheel's rows move under the finger: each press means its own. */
const CHOICE = '[role=tablist], [role=radiogroup]';

let pressed: Element | null = null;

/**
 * For what comes in above the rest: in its first moment it can be scrolled, but takes no press.
 * `public/index.html` keeps finger and mouse away from what is marked here.
 */
export const useNoEarlyPress = (view: RefObject<unknown>, isNew = true) =>
  useLayoutEffect(() => {
    // A tab's page comes in beside the finger, not below it.
    if (!isNew || pressed?.closest('[role=tab]')) return;
    const { dataset } = view.current as HTMLElement;
    dataset.early = '';
    // A slow phone draws it later, and hears only then of what was pressed meanwhile.
    requestAnimationFrame(() => setTimeout(() => delete dataset.early, FIRST_MOMENT_MS));
  }, [view, isNew]);

type Times = { taken: number; last: number };
const never = (): Times => ({ taken: Number.NEGATIVE_INFINITY, last: Number.NEGATIVE_INFINITY });

let clicks = { ...never(), x: 0, y: 0 };
let keys = never();

/** Whoever steps on in a steady rhythm loses no more than one press to it. */
const isQuick = (at: number, { taken, last }: Times) =>
  at - taken < DOUBLE_PRESS_MS || at - last < BURST_MS;

/** The second press of a double one is meant for what took the first, whatever lies there by now. */
const take = (event: Event, isSecond: boolean) => {
  const button = (event.target as Element).closest(PRESSABLE);
  const choice = button?.closest(CHOICE);
  const isMeant =
    button === pressed || button?.matches(FIELD) || (choice && choice === pressed?.closest(CHOICE));
  if (!isSecond || isMeant) {
    pressed = button;
    return true;
  }
  event.preventDefault();
  event.stopImmediatePropagation();
  return false;
};

const takeClick = (event: PointerEvent) => {
  // Keys and scripts press without a place.
  if (!event.detail) return;
  const { timeStamp: last, clientX: x, clientY: y } = event;
  const isNear = Math.hypot(x - clicks.x, y - clicks.y) < FINGERTIP;
  // A mouse counts its clicks itself, a finger doesn't everywhere.
  const isDouble = event.detail > 1 || (event.pointerType !== 'mouse' && isNear);
  const isTaken = take(event, isDouble && isQuick(last, clicks));
  clicks = { taken: isTaken ? last : clicks.taken, last, x, y };
};

const takeKey = (event: KeyboardEvent) => {
  const early = (event.target as Element).closest<HTMLElement>(EARLY);
  if (event.key !== 'Enter' && event.key !== ' ') {
    // Whoever has moved on in between means the next press.
    keys = never();
    if (event.key === 'Tab') delete early?.dataset.early;
    return;
  }
  const last = event.timeStamp;
  const isTaken = take(event, early !== null || isQuick(last, keys));
  keys = { taken: isTaken ? last : keys.taken, last };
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

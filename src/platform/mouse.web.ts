import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { Way } from './mouse';

/** A wheel goes on turning for a while; what follows this closely is the same turn, unless it gathers force again. */
const PAUSE_MS = 200;
/** A busy page hears of several steps at once, so its force is that of a moment. */
const MOMENT_MS = 40;
/** Towards its end a turn wavers by this. */
const FLUTTER = 10;
const DRAG = 50;
const SLOP = 10;

const canScroll = (element: Element, isSideways: boolean) => {
  const { overflowX, overflowY } = getComputedStyle(element);
  return isSideways
    ? element.scrollWidth > element.clientWidth && /auto|scroll/.test(overflowX)
    : element.scrollHeight > element.clientHeight && /auto|scroll/.test(overflowY);
};

/** Turns pages by the wheel, wherever it scrolls nothing else. */
export const useWheelTurns = (view: RefObject<unknown>, turn: (way: Way) => void) => {
  const onTurn = useEffectEvent(turn);
  useEffect(() => {
    const pager = view.current as HTMLElement;
    let last = Number.NEGATIVE_INFINITY;
    let [force, strongest, weakest] = [0, 0, Number.POSITIVE_INFINITY];
    const onWheel = (event: WheelEvent) => {
      const isSideways = Math.abs(event.deltaX) > Math.abs(event.deltaY);
      const delta = isSideways ? event.deltaX : event.deltaY;
      if (!delta || event.ctrlKey) return;
      for (let at = event.target as Element | null; at; at = at.parentElement)
        if (canScroll(at, isSideways)) return;
      const pause = event.timeStamp - last;
      last = event.timeStamp;
      force = force * Math.exp(-pause / MOMENT_MS) + Math.abs(delta);
      const isNew = pause > PAUSE_MS || force > 2 * weakest + FLUTTER;
      if (isNew) [strongest, weakest] = [0, Number.POSITIVE_INFINITY];
      strongest = Math.max(strongest, force);
      // On its way up it is weak, too.
      if (force < strongest / 2) weakest = Math.min(weakest, force);
      if (isNew) onTurn(delta > 0 ? 1 : -1);
    };
    pager.addEventListener('wheel', onWheel, { passive: true });
    return () => pager.removeEventListener('wheel', onWheel);
  }, [view]);
};

/** Turns pages that a browser scrolls by itself, which a mouse can't drag. */
export const useDragTurns = (view: RefObject<unknown>, turn: (way: Way) => void) => {
  const onTurn = useEffectEvent(turn);
  useEffect(() => {
    const pager = view.current as HTMLElement;
    let from: MouseEvent | undefined;
    const onDown = (event: MouseEvent) => {
      from = event.button === 0 ? event : undefined;
    };
    const onUp = (event: MouseEvent) => {
      if (!from) return;
      const [x, y] = [event.clientX - from.clientX, event.clientY - from.clientY];
      from = undefined;
      if (Math.abs(x) > Math.max(DRAG, Math.abs(y))) onTurn(x < 0 ? 1 : -1);
    };
    // The browser would drag a picture out of the page instead.
    const onDragStart = (event: Event) => event.preventDefault();
    pager.addEventListener('mousedown', onDown);
    pager.addEventListener('dragstart', onDragStart);
    addEventListener('mouseup', onUp);
    return () => {
      pager.removeEventListener('mousedown', onDown);
      pager.removeEventListener('dragstart', onDragStart);
      removeEventListener('mouseup', onUp);
    };
  }, [view]);
};

/** What moves along with the mouse is still below it when the drag ends, and would count as pressed. */
export const useDragsWithoutPress = (view: RefObject<unknown>) =>
  useEffect(() => {
    const pager = view.current as HTMLElement;
    let from = 0;
    const onDown = (event: MouseEvent) => {
      from = event.clientX;
    };
    const onClick = (event: MouseEvent) => {
      // A key presses without a place.
      if (event.detail && Math.abs(event.clientX - from) > SLOP) event.stopPropagation();
    };
    pager.addEventListener('mousedown', onDown, true);
    pager.addEventListener('click', onClick, true);
    return () => {
      pager.removeEventListener('mousedown', onDown, true);
      pager.removeEventListener('click', onClick, true);
    };
  }, [view]);

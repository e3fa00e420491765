import { renderHook } from '@testing-library/react';
import { useWheelTurns } from './mouse';

const FRAME = 16;

/** What a trackpad tells of a swipe: it runs on long after the fingers have gone. */
const swipe = (frames: number) =>
  Array.from({ length: frames }, (_, frame) =>
    Math.round(frame < 8 ? 2 + frame ** 2 : 60 * 0.94 ** (frame - 8)),
  );
const THREE = [24, 30, 90].flatMap(swipe);
const NOTCHES = Array<number>(12).fill(100);

test.each([
  { name: 'one swipe', steps: swipe(90), turns: 1 },
  { name: 'three swipes, each into the last one', steps: THREE, turns: 3 },
  { name: 'three swipes while the page is busy', steps: THREE, isBusy: true, turns: 3 },
  { name: 'a wheel turned on', steps: NOTCHES, turns: 1 },
])('$name: $turns', ({ steps, isBusy, turns }) => {
  const pager = document.body.appendChild(document.createElement('div'));
  const turn = jest.fn();
  renderHook(() => useWheelTurns({ current: pager }, turn));
  let deltaX = 0;
  steps.forEach((step, frame) => {
    deltaX += step;
    // It hears of one step, then of two or three at once.
    if (isBusy && [1, 3, 4].includes(frame % 6)) return;
    const event = new WheelEvent('wheel', { deltaX });
    Object.defineProperty(event, 'timeStamp', { value: frame * FRAME });
    pager.dispatchEvent(event);
    deltaX = 0;
  });
  expect(turn.mock.calls).toEqual(Array(turns).fill([1]));
});

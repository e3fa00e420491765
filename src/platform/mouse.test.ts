import { renderHook } from '@testing-library/react';
import { useWheelTurns } from './mouse';

const FRAME = 16;

/** What a trackpad tells of a swipe: it runs on long after the fingers have gone. */
const swipe = (frames: number) =>
  Array.from({ length: frames }, (_, frame) =>
    Math.round(frame < 8 ? 2 + frame ** 2 : 60 * 0.94 ** (frame - 8)),
  );
const notches = (count: number) => Array<number>(count).fill(100);

test.each([
  { name: 'three swipes, each into the last one', steps: [24, 30, 90].flatMap(swipe), turns: 3 },
  { name: 'one swipe', steps: swipe(90), turns: 1 },
  {
    name: 'one swipe while the page is busy',
    steps: swipe(90).map((step, at) => (at === 40 ? 6 * step : step)),
    turns: 1,
  },
  { name: 'a wheel turned on', steps: notches(12), turns: 1 },
])('$name: $turns', ({ steps, turns }) => {
  const pager = document.body.appendChild(document.createElement('div'));
  const turn = jest.fn();
  renderHook(() => useWheelTurns({ current: pager }, turn));
  steps.forEach((deltaX, index) => {
    const event = new WheelEvent('wheel', { deltaX });
    Object.defineProperty(event, 'timeStamp', { value: index * FRAME });
    pager.dispatchEvent(event);
  });
  expect(turn.mock.calls).toEqual(Array(turns).fill([1]));
});

/*
 * Tries distance, speed and direction at width 375, whose half, 187.5, lies between the slow
 * swipes of 180 and 200.
 */
import { getTurn } from './getTurn';

test.each([
  ['a flick to the left turns ahead', -40, -600, 1],
  ['a flick to the right turns back', 40, 600, -1],
  ['a slow swipe turns beyond the middle', -200, 0, 1],
  ['a slow swipe that ends sooner does not', -180, 0, 0],
  ['a flick back takes the turn back', -100, 600, 0],
])('%s', (_, translationX, velocityX, turn) =>
  expect(getTurn({ translationX, velocityX }, 375)).toBe(turn),
);

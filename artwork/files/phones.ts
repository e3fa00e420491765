import { pobby } from '../figures/pobby.ts';
import { ROSE } from '../kit/colors.ts';
import { fill, move } from '../kit/ink.ts';
import { all, box } from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';
import { SQUARE, still } from '../picture.ts';

const SIDE = 1024 / 3;
/** `size`: 1 fills the frame. */
const greeting = (size: number) =>
  move(150 - 152 * size, 150 - 173 * size, size, all(pobby(), heart(238, 98, 26)));

/** What a phone shows of the app before it runs: on its home screen, and while it starts. */
export const files = [
  still('phone/icon', SQUARE, SIDE, () =>
    all(fill(box(-20, -20, 340, 340, 0), ROSE), greeting(0.92)),
  ),
  // Android cuts it to a shape of its own.
  still('phone/adaptiveIcon', SQUARE, SIDE, () => greeting(0.6)),
  still('phone/splash', SQUARE, SIDE, () => greeting(1)),
];

import { follow, gripOf, wholeWidth } from './cropArea';

const picture = { width: 1600, height: 1000 };
const start = wholeWidth(picture);
const middle = { x: 0.5, y: 0.5 };

test.each([
  ['is centred at first', [middle], [middle], { left: 300, top: 0, side: 1000 }],
  ['follows one finger', [middle], [{ x: 0.6, y: 0.5 }], { left: 200, top: 0, side: 1000 }],
  ['ends with the picture', [middle], [{ x: -3, y: 0.9 }], { left: 600, top: 0, side: 1000 }],
  [
    'grows between two fingers',
    [
      { x: 0.25, y: 0.5 },
      { x: 0.5, y: 0.5 },
    ],
    [
      { x: 0.25, y: 0.5 },
      { x: 0.75, y: 0.5 },
    ],
    { left: 425, top: 250, side: 500 },
  ],
  [
    'never grows smaller than its frame',
    [
      { x: 0, y: 0.5 },
      { x: 1, y: 0.5 },
    ],
    [
      { x: 0.4, y: 0.5 },
      { x: 0.6, y: 0.5 },
    ],
    { left: 300, top: 0, side: 1000 },
  ],
])('the picture below the frame %s', (_, from, to, area) => {
  expect(follow(start, picture, gripOf(from), gripOf(to))).toEqual(area);
});

import { CREAM, INK, ROSE, SAGE } from '../kit/colors.ts';
import { fill, ink, move, solid } from '../kit/ink.ts';
import { all, blob } from '../kit/shapes.ts';

export const note = (x: number, y: number, size = 1) =>
  move(x, y, size, fill(blob(0, 0, 6.6, 5), INK) + ink('5.4,-1 6,-24! 17,-19', 3.2, INK));

export const pencil = (x: number, y: number, size: number, tilt: number) =>
  move(
    x,
    y,
    size,
    all(
      solid(['-13,-66! 13,-66! 13,34! 0,64! -13,34!'], SAGE, { line: 4, slip: 3 }),
      fill('-11,35! 11,35! 0,60!', CREAM),
      fill('-4,50! 4,50! 0,61!', INK),
      fill('-11,-64! 11,-64! 11,-50! -11,-50!', ROSE),
    ),
    tilt,
  );

import { OAK } from '../kit/colors.ts';
import { fill, move, pen, thing } from '../kit/ink.ts';
import { all } from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';

/** 50 × 50. Leads to the memos. */
export function memoExhibit(): string {
  const note = thing(['6,7! 44,5! 45,40! 36,46! 7,45!'], '#fff0c4', { line: 1.7 });
  const corner = thing(['45,40! 36,46! 35,38!'], '#f6dc98', { line: 1.3, slip: 0.6 });
  const writing = pen('14,19 34,18|14,26 30,25.5', OAK, 1.8) + move(22, 35, 0.34, heart(0, 0, 13));
  return move(
    5,
    5,
    0.8,
    all(note, corner, writing, fill('17,1! 33,2! 32,9! 16,8!', '#f9b9a6', 0.92)),
  );
}

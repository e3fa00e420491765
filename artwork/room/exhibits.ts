import { CORAL, CREAM, INK, OAK } from '../kit/colors.ts';
import { fill, ink, move, pen, thing, turn } from '../kit/ink.ts';
import { all, at, blob, box, wave } from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';

/** 50 × 50. A wooden frame around a page of the pet's diary, which is 40 wide. */
export const diaryFrame = () =>
  all(
    ink(box(6.5, 6.5, 37, 37, 4), 7, INK, 2, true),
    ink(box(6.5, 6.5, 37, 37, 4), 4.2, OAK, 3, true),
    ink('8,42 7,25 8,8 25,7', 1, CREAM, 4),
  );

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

/** 50 × 50. Leads to the calendar. */
export const calendarExhibit = () =>
  all(
    thing([box(7, 9, 36, 36, 3)], CREAM),
    thing(['7,11! 43,11! 43,20! 7,20!'], CORAL, { slip: 1 }),
    pen('16,6 16,13|34,6 34,13', INK, 2),
    move(25, 31, 0.55, heart(0, 0, 13)),
    at('13,26 37,26 13,33 37,33 13,40 37,40').map(([x, y]) => fill(blob(x, y, 1.3), '#d8c4ac')),
  );

/** 50 × 50. The calendar on a day worth a look: it rings. */
export const ringingCalendar = (t: number) =>
  all(
    turn(5 * wave(t), 25, 8, move(3, 7, 0.86, calendarExhibit())),
    pen('9,9 5.5,4|24.5,6 24.5,1.5|40,9 43.5,4', '#f2a13c', 2.4),
  );

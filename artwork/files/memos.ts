import { SQUARE, still } from '../picture.ts';
import { backgroundMemo } from '../screens/memos.ts';
import * as letters from '../screens/slowLetters.ts';

export const files = [
  still('images/backgroundMemo', [300, 351], 300, backgroundMemo),
  ...[
    letters.timeCapsuleFrame1,
    letters.timeCapsuleFrame2,
    letters.timeCapsuleFrame3,
    letters.timeCapsuleFrame4,
  ].map((draw, i) => still(`images/timeCapsule/timeCapsuleFrame${i + 1}`, [296, 340], 296, draw)),
  still('images/timeCapsule/timeCapsuleSheet', [290, 276], 290, letters.timeCapsuleSheet),
  still('images/timeCapsule/timeCapsuleLock', [100, 100], 100, letters.timeCapsuleLock),
  still('images/timeCapsule/timeCapsuleEmpty1', SQUARE, 120, letters.timeCapsuleEmpty1),
  still('images/timeCapsule/timeCapsuleBackground', [375, 812], 375, letters.timeCapsuleBackground),
];

import type { ImageSourcePropType } from 'react-native';
import diaryComplete from '#/assets/images/diary/diaryComplete.png';
import diaryLock from '#/assets/images/diary/diaryLock.png';
import diaryNone from '#/assets/images/diary/diaryNone.png';
import diaryFrame1 from '#/assets/images/diary/frame1/diaryFrame1.png';
import diaryFrame2Sticker1 from '#/assets/images/diary/frame2/diaryFrame2Sticker1.png';
import diaryFrame3Sticker1 from '#/assets/images/diary/frame3/diaryFrame3Sticker1.png';
import diaryFrame3Sticker2 from '#/assets/images/diary/frame3/diaryFrame3Sticker2.png';
import diaryFrame4Sticker1 from '#/assets/images/diary/frame4/diaryFrame4Sticker1.png';
import diaryFrame4Sticker2 from '#/assets/images/diary/frame4/diaryFrame4Sticker2.png';
import diaryFrame4Sticker3 from '#/assets/images/diary/frame4/diaryFrame4Sticker3.png';
import diaryFrame5Sticker1 from '#/assets/images/diary/frame5/diaryFrame5Sticker1.png';
import diaryFrame5Sticker2 from '#/assets/images/diary/frame5/diaryFrame5Sticker2.png';
import diaryFrame5Sticker3 from '#/assets/images/diary/frame5/diaryFrame5Sticker3.png';
import s01e01 from '#/assets/images/sprites/diary/s01e01.png';
import s01e02 from '#/assets/images/sprites/diary/s01e02.png';
import s01e03 from '#/assets/images/sprites/diary/s01e03.png';
import s01e04 from '#/assets/images/sprites/diary/s01e04.png';
import s01e05 from '#/assets/images/sprites/diary/s01e05.png';
import s01e06 from '#/assets/images/sprites/diary/s01e06.png';
import s02e01 from '#/assets/images/sprites/diary/s02e01.png';
import s02e02 from '#/assets/images/sprites/diary/s02e02.png';
import s02e03 from '#/assets/images/sprites/diary/s02e03.png';
import s02e04 from '#/assets/images/sprites/diary/s02e04.png';
import s02e05 from '#/assets/images/sprites/diary/s02e05.png';
import s02e06 from '#/assets/images/sprites/diary/s02e06.png';
import s03e01 from '#/assets/images/sprites/diary/s03e01.png';
import s03e02 from '#/assets/images/sprites/diary/s03e02.png';
import s03e03 from '#/assets/images/sprites/diary/s03e03.png';
import s03e04 from '#/assets/images/sprites/diary/s03e04.png';
import s03e05 from '#/assets/images/sprites/diary/s03e05.png';
import s03e06 from '#/assets/images/sprites/diary/s03e06.png';
import s04e01 from '#/assets/images/sprites/diary/s04e01.png';
import s04e02 from '#/assets/images/sprites/diary/s04e02.png';
import s04e03 from '#/assets/images/sprites/diary/s04e03.png';
import s04e04 from '#/assets/images/sprites/diary/s04e04.png';
import s04e05 from '#/assets/images/sprites/diary/s04e05.png';
import s04e06 from '#/assets/images/sprites/diary/s04e06.png';
import s05e01 from '#/assets/images/sprites/diary/s05e01.png';
import s05e02 from '#/assets/images/sprites/diary/s05e02.png';
import s05e03 from '#/assets/images/sprites/diary/s05e03.png';
import s05e04 from '#/assets/images/sprites/diary/s05e04.png';
import s05e05 from '#/assets/images/sprites/diary/s05e05.png';
import s05e06 from '#/assets/images/sprites/diary/s05e06.png';
import s06e01 from '#/assets/images/sprites/diary/s06e01.png';
import s06e02 from '#/assets/images/sprites/diary/s06e02.png';
import s06e03 from '#/assets/images/sprites/diary/s06e03.png';
import s06e04 from '#/assets/images/sprites/diary/s06e04.png';
import s06e05 from '#/assets/images/sprites/diary/s06e05.png';
import s06e06 from '#/assets/images/sprites/diary/s06e06.png';
import s07e01 from '#/assets/images/sprites/diary/s07e01.png';
import s07e02 from '#/assets/images/sprites/diary/s07e02.png';
import s07e03 from '#/assets/images/sprites/diary/s07e03.png';
import s07e04 from '#/assets/images/sprites/diary/s07e04.png';
import s07e05 from '#/assets/images/sprites/diary/s07e05.png';
import s07e06 from '#/assets/images/sprites/diary/s07e06.png';
import s08e01 from '#/assets/images/sprites/diary/s08e01.png';
import s08e02 from '#/assets/images/sprites/diary/s08e02.png';
import s08e03 from '#/assets/images/sprites/diary/s08e03.png';
import s08e04 from '#/assets/images/sprites/diary/s08e04.png';
import s08e05 from '#/assets/images/sprites/diary/s08e05.png';
import s08e06 from '#/assets/images/sprites/diary/s08e06.png';
import starMono from '#/assets/images/starMono.png';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { IMAGES as SHARED } from './images';
import { sheet, upTo } from './sheet';

/** The pet's diary. */
export const IMAGES = {
  ...SHARED,
  /** 300 × 300 */
  DIARY_NONE: diaryNone,
  /** 120 × 120 */
  DIARY_LOCK: diaryLock,
  /** 340 × 222 */
  DIARY_COMPLETE: diaryComplete,
  /** 24 × 24 */
  STAR_MONO: starMono,
  // What lies over a page of each frame.
  diaryFrame1,
  diaryFrame2Sticker1,
  diaryFrame3Sticker1,
  diaryFrame3Sticker2,
  diaryFrame4Sticker1,
  diaryFrame4Sticker2,
  diaryFrame4Sticker3,
  diaryFrame5Sticker1,
  diaryFrame5Sticker2,
  diaryFrame5Sticker3,
};

/** The first frame on show is the one at `firstColumn`, and runs start there. */
const page = (
  source: ImageSourcePropType,
  columns: number,
  fps: number,
  uniq = upTo(columns),
  firstColumn?: number,
): SpriteRecord => ({ ...sheet(source, columns, fps, { uniq }), firstColumn });

/** Every page by chapter and place, 300 × 300. */
export const SPRITE_DIARY_IMAGES = {
  S01E01: page(s01e01, 5, 5),
  S01E02: page(s01e02, 7, 5),
  S01E03: page(s01e03, 4, 5),
  S01E04: page(s01e04, 5, 2),
  S01E05: page(s01e05, 5, 5, [0, 1, 2, 3, 4, 3, 2, 1]),
  S01E06: page(s01e06, 7, 3),
  S02E01: page(s02e01, 9, 6),
  S02E02: page(s02e02, 3, 5),
  S02E03: page(s02e03, 6, 6),
  S02E04: page(s02e04, 3, 3, [0, 1, 2, 1]),
  S02E05: page(s02e05, 3, 5),
  S02E06: page(s02e06, 6, 4),
  S03E01: page(s03e01, 7, 4, [0, 1, 2, 3, 5, 6]),
  S03E02: page(s03e02, 5, 8),
  S03E03: page(s03e03, 3, 4),
  S03E04: page(s03e04, 3, 3, [0, 1, 2, 1]),
  S03E05: page(s03e05, 3, 3, [0, 1, 2, 1]),
  S03E06: page(s03e06, 13, 7, [...upTo(13), 12, 12, 12]),
  S04E01: page(s04e01, 4, 7),
  S04E02: page(s04e02, 4, 4),
  S04E03: page(s04e03, 4, 4),
  S04E04: page(s04e04, 4, 6),
  S04E05: page(s04e05, 5, 9),
  S04E06: page(s04e06, 4, 5),
  S05E01: page(s05e01, 4, 5),
  S05E02: page(s05e02, 4, 4),
  S05E03: page(s05e03, 5, 4),
  S05E04: page(s05e04, 4, 4),
  S05E05: page(s05e05, 5, 4, upTo(5), 4),
  S05E06: page(s05e06, 4, 4),
  S06E01: page(s06e01, 6, 4, upTo(6), 1),
  S06E02: page(s06e02, 6, 5, [0, 1, 2, 3, 4, 5, 4, 3, 2, 1], 3),
  S06E03: page(s06e03, 5, 4),
  S06E04: page(s06e04, 6, 8),
  S06E05: page(s06e05, 4, 4),
  S06E06: page(s06e06, 5, 4, upTo(5), 4),
  S07E01: page(s07e01, 4, 3),
  S07E02: page(s07e02, 3, 3),
  S07E03: page(s07e03, 6, 6, [0, 1, 2, 3, 4, 3, 2, 1]),
  S07E04: page(s07e04, 7, 5),
  S07E05: page(s07e05, 6, 4),
  S07E06: page(s07e06, 3, 4, [0, 1, 2, 1]),
  S08E01: page(s08e01, 6, 5),
  S08E02: page(s08e02, 6, 4),
  S08E03: page(s08e03, 8, 3),
  S08E04: page(s08e04, 4, 3),
  S08E05: page(s08e05, 4, 3),
  S08E06: page(s08e06, 8, 6),
};

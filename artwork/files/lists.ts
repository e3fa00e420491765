import { pobbyNapping, pobbyWithNews } from '../figures/pobby.ts';
import { move } from '../kit/ink.ts';
import { SQUARE, sheet, still } from '../picture.ts';
import { newGift } from '../screens/currencies.ts';
import * as empty from '../screens/emptyPages.ts';
import * as paper from '../screens/paper.ts';

/** Comments, bookmarks, news and memos. */
export const files = [
  still('images/noComment', SQUARE, 120, empty.noComment),
  still('images/emptyBookmark', SQUARE, 120, empty.emptyBookmark),
  still('images/memoNone', SQUARE, 120, empty.emptyMemo),
  still('images/sprites/emotion/emotionNoItem', SQUARE, 120, empty.emptyBox),
  still('images/noHistory', SQUARE, 180, pobbyNapping),
  still('images/storeReview', [340, 222], 340, empty.fiveStars),
  still('images/bannerBackgroundWhite', [295, 80], 295, paper.banner),
  still('images/pobbyNotification', [317, 240], 66, () => move(8, -52, 1, pobbyWithNews())),
  still('icons/icNewGift', [120, 120], 30, newGift),
  still('images/memoTape', SQUARE, 85, empty.tape),
  sheet('memoTape', 85, { columns: 5, draw: (_, i) => empty.tape((i + 1) / 5) }),
];

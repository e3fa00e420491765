import type { Pages } from '#/app/routes/pages';
import { pages as connecting } from '#/features/connecting/pages';
import { pages as couple } from '#/features/couple/pages';
import { pages as diary } from '#/features/diary/pages';
import { pages as items } from '#/features/items/pages';
import { pages as kinlog } from '#/features/kinlog/pages';
import { pages as memos } from '#/features/memos/pages';
import { pages as pairloTime } from '#/features/pairloTime/pages';
import { pages as pet } from '#/features/pet/pages';
import { pages as petRoom } from '#/features/petRoom/pages';
import { pages as petSkins } from '#/features/petSkins/pages';
import { pages as questionList } from '#/features/questionList/pages';
import { pages as questions } from '#/features/questions/pages';
import { pages as review } from '#/features/review/pages';
import { pages as shop } from '#/features/shop/pages';
import { pages as web } from '#/features/web/pages';

/** Every page that opens above the main tabs. */
export const trunkPages: Pages = {
  ...questions,
  ...questionList,
  ...review,
  ...pairloTime,
  ...connecting,
  ...couple,
  ...memos,
  ...diary,
  ...pet,
  ...petRoom,
  ...petSkins,
  ...shop,
  ...items,
  ...kinlog,
  ...web,
};

import { SPRITE_DIARY_IMAGES } from '#/ui/pictures/diary';
import { type DiaryPage, DiaryUtil } from './DiaryUtil';

const page = (chapterNumber: number, orderNumber: number, level = 1): DiaryPage => ({
  id: `${chapterNumber}.${orderNumber}`,
  chapterNumber,
  orderNumber,
  level,
  isNew: false,
  isActive: false,
});
const t = ((key: string) => key) as Parameters<typeof DiaryUtil.refineDataForDiaryListPage>[1];

/** Each chapter as the places of its found pages, or as the chapter whose name it has while it is closed. */
const chaptersOf = (pages: DiaryPage[]) =>
  DiaryUtil.refineDataForDiaryListPage(pages, t).data.map((chapter) =>
    chapter.isHidden
      ? chapter.title
      : chapter.diaries.map(({ hasOwned, orderNumber }) => (hasOwned ? orderNumber : '-')).join(''),
  );

test.each([
  { found: 'nothing', pages: [], chapters: ['diary:1.section.title'] },
  {
    found: 'two pages, in any order',
    pages: [page(1, 5), page(1, 2)],
    chapters: ['-2--5-', 'diary:2.section.title'],
  },
  {
    found: 'nothing in the middle',
    pages: [page(3, 6), page(1, 1)],
    chapters: ['1-----', 'diary:4.section.title', '-----6', 'diary:4.section.title'],
  },
])('shows what there is of each chapter: $found', ({ pages, chapters }) => {
  expect(chaptersOf(pages)).toEqual(chapters);
});

test('leafs through every place of the open chapters, with a page that stands twice in one of them', () => {
  const slots = DiaryUtil.refineDataForDiaryDetailPage([page(3, 2), page(1, 1), page(3, 2)]);
  expect(slots).toHaveLength(18);
  expect(slots.flatMap(({ hasOwned }, index) => (hasOwned ? index : []))).toEqual([0, 13]);
  expect(slots[13]).toMatchObject({ id: '3.2', spriteImage: SPRITE_DIARY_IMAGES.S03E02 });
  expect(DiaryUtil.getSpriteImage({ chapter: 9, order: 1 })).toBeUndefined();
});

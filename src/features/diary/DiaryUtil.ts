import type { TFunction } from 'i18next';
import { DIARY_MAX_PER_SECTION } from '#/rules';
import { SPRITE_DIARY_IMAGES } from '#/ui/pictures/diary';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { twoDigits } from '#/utils/twoDigits';

export const DIARY_FIRST_SECTION = 1;

type Place = { chapterNumber: number; orderNumber: number };
export type DiaryPage = Place & { id: string; level: number; isNew: boolean; isActive: boolean };

export type DiarySlotData = Place &
  ({ hasOwned: false } | (DiaryPage & { hasOwned: true; spriteImage?: SpriteRecord }));

export type DiaryChapterData = { chapterNumber: number; title: string; description: string } & (
  | { isHidden: true }
  | { isHidden: false; diaries: DiarySlotData[] }
);

/** The page's picture, if there is one. */
const getSpriteImage = ({ chapter, order }: { chapter: number; order: number }) => {
  const sprites: Partial<Record<string, SpriteRecord>> = SPRITE_DIARY_IMAGES;
  return sprites[`S${twoDigits(chapter)}E${twoDigits(order)}`];
};

const highestChapter = (pages: readonly DiaryPage[]) =>
  Math.max(0, ...pages.map(({ chapterNumber }) => chapterNumber));

const slotsOf = (pages: readonly DiaryPage[], chapterNumber: number): DiarySlotData[] =>
  Array.from({ length: DIARY_MAX_PER_SECTION }, (_, index) => {
    const place = { chapterNumber, orderNumber: index + 1 };
    const page = pages.find(
      (one) => one.chapterNumber === chapterNumber && one.orderNumber === place.orderNumber,
    );
    if (!page) return { ...place, hasOwned: false };
    const spriteImage = getSpriteImage({ chapter: chapterNumber, order: place.orderNumber });
    return { ...page, hasOwned: true, spriteImage };
  });

/** The chapters with their six places each, and after them the one that is still closed. */
const refineDataForDiaryListPage = (
  pages: readonly DiaryPage[],
  t: TFunction<['main', 'diary']>,
) => {
  const highestChapterNumber = highestChapter(pages);
  const data = Array.from({ length: highestChapterNumber + 1 }, (_, index): DiaryChapterData => {
    const chapterNumber = index + DIARY_FIRST_SECTION;
    const isHidden = !pages.some((page) => page.chapterNumber === chapterNumber);
    const told = isHidden ? highestChapterNumber + 1 : chapterNumber;
    const texts = {
      title: t(`diary:${told}.section.title`),
      description: t(`diary:${told}.section.desc`),
    };
    return isHidden
      ? { chapterNumber, ...texts, isHidden }
      : { chapterNumber, ...texts, isHidden, diaries: slotsOf(pages, chapterNumber) };
  });
  return { highestChapterNumber, data };
};

/** Every place of the open chapters in one row. */
const refineDataForDiaryDetailPage = (pages: readonly DiaryPage[]) =>
  Array.from({ length: highestChapter(pages) }, (_, index) =>
    slotsOf(pages, index + DIARY_FIRST_SECTION),
  ).flat();

export const DiaryUtil = {
  refineDataForDiaryListPage,
  refineDataForDiaryDetailPage,
  getSpriteImage,
};

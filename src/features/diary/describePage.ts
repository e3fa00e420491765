type Page = { chapterNumber: number; orderNumber: number; level?: number };

/** A page as the analytics know it. One that isn't found yet has level 0. */
export const describePage = ({ chapterNumber, orderNumber, level = 0 }: Page) => ({
  product_info: [chapterNumber, orderNumber, level].join('_'),
  petdiary_chapter: chapterNumber,
  petdiary_order: orderNumber,
  petdiary_level: level,
});

/** Some events carry their numbers as texts. */
export const describePageInTexts = (page: Page): Record<string, string> =>
  Object.fromEntries(Object.entries(describePage(page)).map(([key, value]) => [key, `${value}`]));

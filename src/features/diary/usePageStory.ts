import { useTranslation } from 'react-i18next';
import { DiaryUtil } from './DiaryUtil';

type Place = { chapterNumber: number; orderNumber: number };

/** What stands on a page of the diary, in the form that its card takes. */
export const usePageStory = ({ chapterNumber, orderNumber }: Place) => {
  const { t } = useTranslation(['main', 'diary']);
  const page = `diary:${chapterNumber}.${orderNumber}` as const;
  return {
    title: t(`${page}.title`),
    description: t(`${page}.body`),
    spriteImage: DiaryUtil.getSpriteImage({ chapter: chapterNumber, order: orderNumber }),
  };
};

import { subDays } from 'date-fns/subDays';

export const KINLOG_PHOTO_LIST_ITEM_GRAY_SCALE_DAY_DURATION = 7;

/** Photos of older days lose their colour. Both are midnights. */
export const isPhotoFaded = (day: Date, today: Date) =>
  day <= subDays(today, KINLOG_PHOTO_LIST_ITEM_GRAY_SCALE_DAY_DURATION);

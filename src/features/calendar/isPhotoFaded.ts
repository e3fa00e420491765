import { subDays } from 'date-fns/subDays';

export const KINLOG_PHOTO_LIST_ITEM_GRAY_SCALE_DAY_DURATION = 7;

/** Photos of older days lose their colour. `day` is its midnight. */
export const isPhotoFaded = (day: Date) =>
  day < subDays(new Date(), KINLOG_PHOTO_LIST_ITEM_GRAY_SCALE_DAY_DURATION);

export const KINLOG_LIST_ITEM_LEFT_SPACE = 7;
export const TIME_LINE_HEART_ICON_SIZE = 20;
export const TIME_LINE_IMAGE_WIDTH = 1.4;
/** Leads the thread through the middle of the hearts. */
export const KINLOG_LIST_ITEM_TIME_LINE_IMAGE_LEFT_SPACE = 16.3;

/** In pebbles. */
export const MEMO_PRICE = 35;
export const DRAW_DIARY_PRICE = 45;
export const PET_NAME_PRICE = 30;
export const PET_RENAME_PRICE = 150;

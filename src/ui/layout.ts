export const HEADER_HEIGHT = 44;
export const APP_MAX_WIDTH = 430;
/** The pet room is drawn 375 by 500. */
export const PET_SPACE_BASE_WIDTH = 375;
export const POPUP_MARGIN_VALUE = 20;
export const TEXT_PADDING_HORIZONTAL = 20;
/** For phones that report no inset of their own. */
export const DEFAULT_INSET_BOTTOM = 20;
export const TEXT_LIMIT_MAX_FONT_SCALE = 1.3;

/** Of the screen, for pages that leave room at each of them. */
export const ALL_EDGES = ['top', 'left', 'right', 'bottom'] as const;

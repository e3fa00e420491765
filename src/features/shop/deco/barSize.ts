/** Of a full bar. The track shows 2 more on each side. */
export const BAR_WIDTH = 95;
export const BAR_HEIGHT = 14;

/** How many comments come at a time. */
export const RENDER_INIT = 30;

/*
 * Gives each objet type its size and the two edges it is placed by, in units of the room's design.
 */
import type { ObjetType } from '#/operations/petSpace/objetType';

/**
 * Every entry below names one vertical and one horizontal edge, which together with the size
 * settles the rectangle. RIGHT_WALL, with right 24 and width 90, spans 261 to 351 counted from the
 * left.
 */
type Place = Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;
type Frame = Place & { width: number; height: number };

/** Where things stand in a room of 375 by 500, measured from its edges. */
export const PET_SPACE_OBJET_LAYOUT: Record<ObjetType, Frame> = {
  WALL_PAPER: { width: 375, height: 500, top: 0, left: 0 },
  FLOOR: { width: 375, height: 500, bottom: 0, left: 0 },
  LEFT_WALL: { width: 90, height: 120, top: 74, left: 24 },
  RIGHT_WALL: { width: 90, height: 120, top: 74, right: 24 },
  LEFT_BACK_BIG: { width: 90, height: 120, top: 210, left: 55 },
  RIGHT_BACK_BIG: { width: 90, height: 120, top: 210, right: 55 },
  CARPET: { width: 120, height: 160, top: 212, left: 128 },
  SPECIAL: { width: 50, height: 50, top: 259, right: 75 },
  LEFT_BACK_SMALL: { width: 60, height: 80, top: 250, left: 0 },
  RIGHT_BACK_SMALL: { width: 60, height: 80, top: 250, right: 0 },
  LEFT_FRONT_SMALL: { width: 50, height: 67, top: 310, left: 75 },
  RIGHT_FRONT_SMALL: { width: 50, height: 67, top: 310, right: 75 },
};

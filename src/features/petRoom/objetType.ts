/** The positions of the room in drawing order: each later one stands before the earlier ones. */
export const ObjetType = {
  WALL_PAPER: 'WALL_PAPER',
  FLOOR: 'FLOOR',
  LEFT_WALL: 'LEFT_WALL',
  RIGHT_WALL: 'RIGHT_WALL',
  LEFT_BACK_BIG: 'LEFT_BACK_BIG',
  RIGHT_BACK_BIG: 'RIGHT_BACK_BIG',
  CARPET: 'CARPET',
  SPECIAL: 'SPECIAL',
  LEFT_BACK_SMALL: 'LEFT_BACK_SMALL',
  RIGHT_BACK_SMALL: 'RIGHT_BACK_SMALL',
  LEFT_FRONT_SMALL: 'LEFT_FRONT_SMALL',
  RIGHT_FRONT_SMALL: 'RIGHT_FRONT_SMALL',
} as const;

export type ObjetType = keyof typeof ObjetType;

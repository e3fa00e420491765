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

/** What a position is called: the key of its text in the group `sp1402`. */
export const OBJET_TRANSLATION_KEY_MAPPER = {
  WALL_PAPER: 1,
  FLOOR: 11,
  LEFT_WALL: 21,
  RIGHT_WALL: 22,
  LEFT_BACK_BIG: 31,
  RIGHT_BACK_BIG: 32,
  CARPET: 41,
  SPECIAL: 51,
  LEFT_BACK_SMALL: 61,
  RIGHT_BACK_SMALL: 62,
  LEFT_FRONT_SMALL: 81,
  RIGHT_FRONT_SMALL: 82,
} as const satisfies Record<ObjetType, number>;

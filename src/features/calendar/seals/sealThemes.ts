/** Two packs to choose from, and the seals of anniversaries. */
export const SealThemeType = { first: 0, second: 1, third: 2 } as const;

export type Seal = {
  themeType: number;
  /** Its place within the theme, from 0 on. */
  sealType: number;
};

export const isSameSeal = (one?: Seal | null, other?: Seal | null) =>
  one?.themeType === other?.themeType && one?.sealType === other?.sealType;

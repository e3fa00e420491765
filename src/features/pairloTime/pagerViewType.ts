/** The places of the steps. */
export const PagerViewType = {
  PAIRLO_TIME_SELECT: 0,
  PAIRLO_TIME_CONFIRM: 1,
  PAIRLO_TIME_COMPLETE: 2,
} as const;
export type PagerViewType = (typeof PagerViewType)[keyof typeof PagerViewType];

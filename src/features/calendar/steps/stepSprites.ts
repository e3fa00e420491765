import { SPRITE_CALENDAR_IMAGES } from '#/ui/pictures/calendar';

/** The steps in which an entry is written, by their places. */
export const StepViewerType = { first: 0, second: 1, third: 2 } as const;
export type StepViewerType = (typeof StepViewerType)[keyof typeof StepViewerType];

const { DEFAULT, STEP_01, STEP_02, STEP_03 } = SPRITE_CALENDAR_IMAGES;

export const getStepSpriteImage = (step: number) => [STEP_01, STEP_02, STEP_03][step] ?? DEFAULT;

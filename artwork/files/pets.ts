import { EGG_LEVELS, PET_LEVELS } from '../../src/rules.ts';
import { type Kind, pet } from '../figures/pet.ts';
import { range } from '../kit/shapes.ts';
import { petSheets } from '../media.ts';

const LEVELS: Record<Kind, number> = {
  CE: EGG_LEVELS,
  CA: PET_LEVELS,
  CB: PET_LEVELS,
  CO: PET_LEVELS,
  CAB: PET_LEVELS,
};

/** Every pet at every level, sent by the server. */
export const files = Object.entries(LEVELS).flatMap(([kind, levels]) =>
  range(levels).flatMap((level) =>
    petSheets(`pets/${kind}${level}`, (t, pose) => pet(kind as Kind, level, t, pose)),
  ),
);

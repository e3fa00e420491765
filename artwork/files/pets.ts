import { type Kind, pet } from '../figures/pet.ts';
import { range } from '../kit/shapes.ts';
import { petSheets } from '../media.ts';

const LEVELS: Record<Kind, number> = { CE: 5, CA: 8, CB: 8, CO: 8, CAB: 8 };

/** Every pet at every level, sent by the server. */
export const files = Object.entries(LEVELS).flatMap(([kind, levels]) =>
  range(levels).flatMap((level) =>
    petSheets(`pets/${kind}${level}`, (t, pose) => pet(kind as Kind, level, t, pose)),
  ),
);

import { petSheets, thing } from '../media.ts';
import * as costumes from '../screens/costumes.ts';
import { afterRain, dressed, rainCoat, snowSweater, swimRing } from '../screens/room.ts';

const KINDS = ['CA', 'CB', 'CO', 'CAB'] as const;
const { sandwich, cocoa, strawberry, pancakes, knight, hero, bumblebee, dragon } = costumes;
const outfits = {
  ...{ rainCoat, swimRing, snowSweater, afterRain },
  ...{ sandwich, cocoa, strawberry, pancakes },
  ...{ knight, hero, bumblebee, dragon },
};

/** Every kind of pet in every outfit, and what the shop shows of them; sent by the server. */
export const files = [
  ...Object.entries(outfits).flatMap(([name, outfit]) =>
    KINDS.flatMap((kind) =>
      petSheets(`outfits/${name}-${kind}`, (t, pose) => dressed(outfit, t, pose, kind)),
    ),
  ),
  ...Object.entries(costumes.COSTUME_PICTURES).map(([name, picture]) =>
    thing(`shop/${name}`, picture),
  ),
];

import { thing } from '../media.ts';
import { thumbnailOf } from '../outfits/fitting.ts';
import * as draw from '../outfits/pobbysWardrobe.ts';
import * as shop from '../outfits/shopPictures.ts';
import { outfits, wardrobes } from '../outfits/wardrobes.ts';
import type { Frame } from '../picture.ts';
import { SQUARE, sheet, still, TWICE_AS_WIDE } from '../picture.ts';

const SCENE: Frame = [375, 380];

/** The pages of the pet's outfits. */
const pages = [
  still('images/petskinOwnedMark', [50, 50], 34, shop.petskinOwnedMark),
  still('images/petskinTierBadgeS', [120, 120], 50, shop.petskinTierBadgeS),
  still('images/petskinTierBadgeA', [120, 120], 50, shop.petskinTierBadgeA),
  still('images/petskinGachaKey', SQUARE, 90, shop.petskinGachaKey),
  still('images/petskinBundleComplete', [340, 220], 340, shop.petskinBundleComplete),
  still('images/petskinDefaultItem', SQUARE, 48, shop.petskinDefaultItem),
  still('images/backgroundPetskinBundleBanner', [360, 87], 360, shop.backgroundPetskinBundleBanner),
  still('images/backgroundPetskinBTier', [92, 123], 92, shop.backgroundPetskinBTier),
  still('images/backgroundPetskinSTier', [92, 123], 92, shop.backgroundPetskinSTier),
  sheet('petSkinGachaPending', 375, { columns: 3, frame: SCENE, draw: draw.petSkinGachaPending }),
  sheet('petSkinGachaLoading', 375, {
    columns: 4,
    frame: SCENE,
    backAndForth: true,
    draw: draw.petSkinGachaLoading,
  }),
  sheet(
    'petSkinGachaProgressB',
    375,
    { columns: 12, frame: SCENE, draw: draw.petSkinGachaProgressB },
    TWICE_AS_WIDE,
  ),
  sheet(
    'petSkinGachaProgressS',
    375,
    { columns: 11, frame: SCENE, draw: draw.petSkinGachaProgressS },
    TWICE_AS_WIDE,
  ),
  sheet('petSkinBackgroundB', 300, { columns: 3, draw: draw.petSkinBackgroundB }),
  sheet('petSkinBackgroundS', 300, { columns: 3, draw: draw.petSkinBackgroundS }),
];

/** What the server sends of them. The pet in each outfit is drawn when a phone asks for it. */
const shown = [
  ...Object.entries(wardrobes).flatMap(([name, { bundle, thumbnail }]) => [
    thing(`shop/${name}Bundle`, { frame: [350, 185], draw: bundle, isAlive: true }),
    thing(`shop/${name}Thumbnail`, { frame: [143, 90], draw: thumbnail }),
  ]),
  ...Object.entries(outfits).map(([name, outfit]) =>
    thing(`shop/${name}`, { frame: [280, 280], draw: thumbnailOf(outfit) }),
  ),
];

export const files = [...pages, ...shown];

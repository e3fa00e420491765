import { BIG, FRONT, objet, RUG, SMALL, SPECIAL, thing, WHOLE } from '../media.ts';
import { type Frame, sheet, still } from '../picture.ts';
import { gift } from '../screens/currencies.ts';
import * as delivery from '../screens/delivery.ts';
import * as shop from '../screens/furnitureShop.ts';
import { book } from '../themes/book.ts';
import { cake } from '../themes/cake.ts';
import { glass } from '../themes/glass.ts';
import { home } from '../themes/home.ts';
import { lake } from '../themes/lake.ts';
import { night } from '../themes/night.ts';
import { sea } from '../themes/sea.ts';
import { type Place, themePicture } from '../themes/theme.ts';
import { tram } from '../themes/tram.ts';

const FRAMES: Record<Place, Frame> = {
  wallPaper: WHOLE,
  floor: WHOLE,
  leftWall: BIG,
  rightWall: BIG,
  leftBackBig: BIG,
  rightBackBig: BIG,
  carpet: RUG,
  special: SPECIAL,
  leftBackSmall: SMALL,
  rightBackSmall: SMALL,
  leftFrontSmall: FRONT,
  rightFrontSmall: FRONT,
};

/** Furniture and what the shop shows of it, sent by the server. */
const themes = Object.entries({ home, lake, sea, tram, night, book, cake, glass }).flatMap(
  ([name, theme]) => [
    ...(Object.keys(FRAMES) as Place[]).map((place) =>
      objet(`${name}-${place}`, {
        frame: FRAMES[place],
        draw: theme.draw[place],
        isAlive: theme.alive.includes(place),
      }),
    ),
    thing(`shop/${name}Picture`, { frame: [226, 124], draw: () => themePicture(theme) }),
    thing(`shop/${name}Thumbnail`, { frame: [63, 63], draw: theme.thumbnail }),
  ],
);

export const files = [
  ...themes,
  thing('shop/specialWrapped', { frame: [120, 120], draw: shop.specialWrapped }),
  thing('shop/specialReady', { frame: [120, 120], draw: gift }),

  still('images/objetOwnedMark', [50, 50], 50, shop.objetOwnedMark),
  still('images/objetFullProgressBar', [120, 120], 30, gift),
  still('images/objetTutorial', [340, 190], 340, shop.objetTutorial),
  still('images/shop', [300, 300], 70, shop.shop),
  still('images/labelFree', [120, 120], 32, shop.labelFree),
  still('images/labelUniqueMono', [71, 30], 71, shop.labelUniqueMono),
  still('images/labelDiscount', [130, 130], 65, shop.labelDiscount),
  sheet('specialObjetEffect', 100, {
    columns: 4,
    frame: [100, 100],
    draw: shop.specialObjetEffect,
  }),
  sheet('objetBuySmall', 375, { columns: 4, frame: [375, 300], draw: delivery.objetBuySmall }),
  sheet('objetBuyLarge', 375, { columns: 4, frame: [375, 300], draw: delivery.objetBuyLarge }),
];

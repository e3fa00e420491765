import { BIG, FRONT, objet, RUG, SMALL, SPECIAL, type Thing, WHOLE } from '../media.ts';
import * as furniture from '../room/furniture.ts';
import * as house from '../room/house.ts';

const OBJETS: Record<string, Thing> = {
  wallPaper: { frame: WHOLE, draw: () => house.wallpaper() },
  nightWallPaper: { frame: WHOLE, draw: () => house.wallpaper(house.NIGHT_WALL) },
  floor: { frame: WHOLE, draw: () => house.floor() },
  nightFloor: { frame: WHOLE, draw: () => house.floor(house.NIGHT_FLOOR) },
  window: { frame: BIG, draw: furniture.dayWindow, isAlive: true },
  nightWindow: { frame: BIG, draw: furniture.nightWindow, isAlive: true },
  painting: { frame: BIG, draw: () => furniture.painting() },
  nightPainting: { frame: BIG, draw: () => furniture.painting('#e4e3f4', '#fff0c0') },
  photos: { frame: BIG, draw: furniture.wallPictures },
  shelf: { frame: BIG, draw: furniture.shelf },
  armchair: { frame: BIG, draw: () => furniture.armchair() },
  wingChair: { frame: BIG, draw: furniture.wingChair },
  carpet: { frame: RUG, draw: () => furniture.rug('#c9d6f0') },
  roseCarpet: { frame: RUG, draw: () => furniture.rug() },
  starCushion: { frame: SPECIAL, draw: furniture.starCushion, isAlive: true },
  plant: { frame: SMALL, draw: furniture.pottedPlant, isAlive: true },
  lamp: { frame: SMALL, draw: () => furniture.floorLamp() },
  nightLamp: { frame: SMALL, draw: furniture.litLamp },
  teaTable: { frame: FRONT, draw: furniture.teaTable, isAlive: true },
  woolBasket: { frame: FRONT, draw: furniture.woolBasket },
};

/** The first furniture, sent by the server. */
export const files = Object.entries(OBJETS).map(([name, thing]) => objet(name, thing));

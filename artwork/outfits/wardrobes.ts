import { breakfast } from './breakfast.ts';
import { dressingUp } from './dressingUp.ts';
import type { Outfit } from './fitting.ts';
import { goodNight } from './goodNight.ts';
import { weather } from './weather.ts';

export const wardrobes = { weather, breakfast, dressingUp, goodNight };

/** Of all wardrobes, by name. */
export const outfits: Record<string, Outfit> = {
  ...weather.outfits,
  ...breakfast.outfits,
  ...dressingUp.outfits,
  ...goodNight.outfits,
};

/*
 * Shows a couple the furniture themes and the objets in them, and works out what an objet costs.
 * Themes and objets have no rows of their own here: they are built afresh from the content texts,
 * and findOwned tells which objets the couple has. Both carry their couple, so the node resolvers
 * can pick the language without looking it up again.
 */
import { FURNITURE_PRICES } from '../../src/rules.ts';
import { limitedThemes, type Place, type ThemeName, themeTexts } from '../content/themes.ts';
import { recordId } from '../frame/ids.ts';
import { connection } from '../frame/paging.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import { type Couple, coupleOf } from './caller.ts';
import { findOwned } from './furnishing.ts';
import { pictures, spriteOf, stillPicture } from './pictures.ts';
import { hasGold } from './purse.ts';
import { endOfSale, isOnSale } from './sales.ts';

type Theme = { id: ThemeName; couple: Couple };
type Objet = { id: string; theme: ThemeName; place: Place; couple: Couple };

export const places = Object.keys(FURNITURE_PRICES) as Place[];
/**
 * Puts an underscore before each capital, then raises the rest: a place called wallClock would
 * become WALL_CLOCK, and special becomes SPECIAL.
 */
export const positionOf = (place: Place) => place.replace(/[A-Z]/g, '_$&').toUpperCase();
/**
 * Reverses positionOf by trying it on each place, so the naming rule lives in one spot.
 */
export const placeAt = (position: string) =>
  places.find((place) => positionOf(place) === position) as Place;

/**
 * The id joins theme and place and is also the picture's name under room/, so a change to its form
 * affects both lookups.
 */
export const objetAt = (couple: Couple, theme: ThemeName, place: Place): Objet => ({
  id: `${theme}-${place}`,
  theme,
  place,
  couple,
});

/**
 * The keys of the English texts decide which places a theme fills, whatever the couple's language.
 */
const objetsOf = ({ id, couple }: Theme) =>
  Object.keys(themeTexts.en[id].objets).map((place) => objetAt(couple, id, place as Place));

const themesFor = (couple: Couple): Theme[] =>
  Object.keys(themeTexts.en).map((id) => ({ id: id as ThemeName, couple }));

/**
 * Finds an objet whether or not its theme is on sale, so a caller that cares about the sale must
 * check it separately.
 */
export const findObjet = (couple: Couple, id: string) => {
  const name = recordId('ObjetItemNode', id);
  const objet = themesFor(couple)
    .flatMap(objetsOf)
    .find((one) => one.id === name);
  if (!objet) throw new Refusal('There is no such objet.');
  return objet;
};

/** Whether the couple has everything that the theme's gift is given for. */
export const isGiftEarned = (context: Context, { couple, theme }: Objet) =>
  objetsOf({ id: theme, couple }).every(
    (objet) => objet.place === 'special' || findOwned(context, objet),
  );

/**
 * What the objet costs this couple: 0 for a theme of the gold event type while hasGold holds at
 * `now`, otherwise the list price. The price field of ObjetItemNode shows the list price in either
 * case.
 */
export const priceFor = ({ couple, theme, place }: Objet, now: Date) => {
  const isFreeWithGold = limitedThemes[theme]?.eventType === 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD';
  return isFreeWithGold && hasGold(couple, now) ? 0 : FURNITURE_PRICES[place];
};

const giftPicture = (context: Context, objet: Objet) => {
  // Ownership comes first, because isGiftEarned skips the gift itself and would still say yes once
  // the couple has it.
  if (findOwned(context, objet)) {
    const spriteDetail = spriteOf(context, `room/${objet.id}`);
    return { __typename: 'ObjetItemSpecialPurchasedImageSubset', spriteDetail };
  }
  return isGiftEarned(context, objet)
    ? {
        __typename: 'ObjetItemSpecialPurchasableImageSubset',
        url: stillPicture(context, 'shop/specialReady'),
      }
    : {
        __typename: 'ObjetItemSpecialDisabledImageSubset',
        url: stillPicture(context, 'shop/specialWrapped'),
      };
};

const textsOf = ({ couple, theme, place }: Objet) => {
  // Partial, because a theme need not fill every place. Without texts, title and description come
  // out undefined.
  const texts: Partial<Record<Place, string[]>> = themeTexts[couple.locale][theme].objets;
  return texts[place] ?? [];
};

export const resolvers = {
  Query: {
    objetThemes(_, { first }: { first?: number | null }, context) {
      const themes = themesFor(coupleOf(context)).filter(({ id }) =>
        isOnSale(limitedThemes[id], context.now),
      );
      return connection(themes.slice(0, first ?? themes.length));
    },

    objetTheme(_, { id }: { id: string }, context) {
      const name = recordId('ObjetThemeNode', id);
      // An unknown id gives undefined here, where findObjet refuses. The sale is not checked
      // either.
      return themesFor(coupleOf(context)).find((theme) => theme.id === name);
    },

    objetItems(
      _,
      { input }: Input<{ hasOwned?: boolean | null; position?: string | null }>,
      context,
    ) {
      const { hasOwned, position } = input;
      const objets = themesFor(coupleOf(context)).flatMap(objetsOf);
      return connection(
        objets.filter((objet) => {
          if (position && positionOf(objet.place) !== position) return false;
          const isOwned = Boolean(findOwned(context, objet));
          // Compared with null rather than for truth, so that false asks for what the couple
          // lacks.
          if (hasOwned != null && hasOwned !== isOwned) return false;
          // What the couple owns stays listed after its sale has ended.
          return isOwned || isOnSale(limitedThemes[objet.theme], context.now);
        }),
      );
    },
  },

  ObjetThemeNode: {
    eventType: ({ id }: Theme) => limitedThemes[id]?.eventType ?? 'NORMAL',
    availableTo: ({ id }: Theme, _, { now }) => endOfSale(limitedThemes[id], now)?.toISOString(),
    imageUrl: ({ id }: Theme, _, context) => stillPicture(context, `shop/${id}Picture`),
    thumbnailUrl: ({ id }: Theme, _, context) => stillPicture(context, `shop/${id}Thumbnail`),
    title: ({ id, couple }: Theme) => themeTexts[couple.locale][id].title,
    description: ({ id, couple }: Theme) => themeTexts[couple.locale][id].story,
    items: objetsOf,
    isDiscounted: () => false,
  },

  ObjetItemNode: {
    hasOwned: (objet: Objet, _, context) => Boolean(findOwned(context, objet)),
    price: ({ place }: Objet) => FURNITURE_PRICES[place],
    position: ({ place }: Objet) => positionOf(place),
    title: (objet: Objet) => textsOf(objet)[0],
    description: (objet: Objet) => textsOf(objet)[1],
    image(objet: Objet, _, context) {
      if (objet.place === 'special') return giftPicture(context, objet);
      const name = `room/${objet.id}`;
      // A name that pictures does not hold counts as 0 frames and is shown as a still picture.
      return (pictures[name]?.frames.length ?? 0) > 1
        ? { __typename: 'ObjetItemCommonSpriteSubset', spriteDetail: spriteOf(context, name) }
        : { __typename: 'ObjetItemCommonImageSubset', url: stillPicture(context, name) };
    },
    theme: ({ theme, couple }: Objet) => ({ id: theme, couple }),
  },
} satisfies Resolvers;

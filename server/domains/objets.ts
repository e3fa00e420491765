import { firstFurniture } from '../content/room.ts';
import type { Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import type { Couple } from './caller.ts';
import { addressOf, pictures, spriteOf } from './pictures.ts';

/** The room as every couple has it until it can buy furniture: one objet for each position. */
const furnishedRoom = (context: Context) => {
  const objets = Object.entries(firstFurniture).map(([position, name]) => {
    const picture = pictures[name];
    if (!picture) return [position, null];
    const image =
      picture.frames.length > 1
        ? { __typename: 'ObjetItemCommonSpriteSubset', spriteDetail: spriteOf(context, name) }
        : { __typename: 'ObjetItemCommonImageSubset', url: addressOf(context, picture) };
    return [position, { id: name, image }];
  });
  return Object.fromEntries(objets);
};

export const resolvers = {
  CoupleNode: {
    activeObjetItem: (_: Couple, _args, context) => furnishedRoom(context),
  },

  UserStatusNode: {
    isNewObjetItem: () => false,
  },
} satisfies Resolvers;

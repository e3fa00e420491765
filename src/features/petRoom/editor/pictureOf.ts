import type { PetSpaceObjetFragment$data } from '#/__generated__/PetSpaceObjetFragment.graphql';
import type { ObjetSource } from '#/features/petRoom/ObjetImage';

/** What `ObjetImage` shows of a piece that the couple owns. */
export const pictureOf = (
  image: PetSpaceObjetFragment$data['image'] | undefined,
): ObjetSource | undefined => {
  if (image && 'url' in image) return { image: { uri: image.url } };
  if (image && 'spriteDetail' in image) return { sprite: image.spriteDetail };
};

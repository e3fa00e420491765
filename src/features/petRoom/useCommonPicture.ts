/*
 * Turns a piece's image fragment into a source for drawing: a url for a still picture, a sprite
 * for a moving one.
 */
import { useFragment } from 'react-relay';
import type { ObjetItemCommonImageSubsetFragment$key } from '#/__generated__/ObjetItemCommonImageSubsetFragment.graphql';
import { objetItemCommonImageSubsetFragment } from '#/operations/objet/Objet';
import type { ObjetSource } from './ObjetImage';

/** What `ObjetImage` shows of a piece, of any but a special gift. */
export const useCommonPicture = (image: ObjetItemCommonImageSubsetFragment$key): ObjetSource => {
  const picture = useFragment(objetItemCommonImageSubsetFragment, image);
  if (picture.__typename === 'ObjetItemCommonImageSubset') return { image: { uri: picture.url } };
  if (picture.__typename === 'ObjetItemCommonSpriteSubset') return { sprite: picture.spriteDetail };
  // Other image types end up as an empty source, so callers needn't check for null.
  return {};
};

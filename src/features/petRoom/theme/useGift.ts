/*
 * Reads a special gift in two steps, first the thing and then its image fragment, and returns the
 * thing's fields with a drawable source and a readiness flag.
 */
import { useFragment } from 'react-relay';
import type { ObjetItemFragment$key } from '#/__generated__/ObjetItemFragment.graphql';
import type { ObjetItemSpecialImageSubsetFragment$key } from '#/__generated__/ObjetItemSpecialImageSubsetFragment.graphql';
import type { ObjetSource } from '#/features/petRoom/ObjetImage';
import { objetItemFragment, objetItemSpecialImageSubsetFragment } from '#/operations/objet/Objet';

/** A theme's special gift: a secret until the couple can have it. */
export const useGift = (fragmentKey: ObjetItemFragment$key) => {
  const objet = useFragment(objetItemFragment, fragmentKey);
  const image = useFragment<ObjetItemSpecialImageSubsetFragment$key>(
    objetItemSpecialImageSubsetFragment,
    objet.image,
  );
  // A sprite is preferred over a url. An image with neither gives an empty source, not null.
  const getSource = (): ObjetSource => {
    if ('spriteDetail' in image) return { sprite: image.spriteDetail };
    return 'url' in image ? { image: { uri: image.url } } : {};
  };
  // Readiness is read from the image's type, independently of hasOwned.
  const isReady = image.__typename === 'ObjetItemSpecialPurchasableImageSubset';
  return { ...objet, source: getSource(), isReady };
};

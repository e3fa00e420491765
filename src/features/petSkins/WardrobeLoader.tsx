/*
 * Loads a wardrobe and the couple together and hands both to a render function. The two queries
 * are started in WardrobeLoader before Loaded reads either, so one need not wait for the other's
 * data.
 */
import type { ReactNode } from 'react';
import { type PreloadedQuery, usePreloadedQuery } from 'react-relay';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { PetSkinBundleQuery } from '#/__generated__/PetSkinBundleQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { coupleQuery } from '#/operations/couple/Couple';
import { petSkinBundleQuery } from '#/operations/petSkinBundle/PetSkinBundle';

type Props = {
  bundleId: string;
  children: (
    bundle: NonNullable<PetSkinBundleQuery['response']['petSkinBundle']>,
    couple: NonNullable<CoupleQuery['response']['couple']>,
  ) => ReactNode;
};

/** Draws a wardrobe once it and the couple have come. */
export function WardrobeLoader({ bundleId, children }: Props) {
  // store-and-network lets a wardrobe already in the store be drawn at once, while a request still
  // brings it up to date.
  const bundle = useLoadedQuery<PetSkinBundleQuery>(
    petSkinBundleQuery,
    { id: bundleId },
    { fetchPolicy: 'store-and-network' },
  );
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  return bundle && couple && <Loaded {...{ bundle, couple, children }} />;
}

type LoadedProps = Pick<Props, 'children'> & {
  bundle: PreloadedQuery<PetSkinBundleQuery>;
  couple: PreloadedQuery<CoupleQuery>;
};

function Loaded({ children, ...queries }: LoadedProps) {
  const { petSkinBundle } = usePreloadedQuery<PetSkinBundleQuery>(
    petSkinBundleQuery,
    queries.bundle,
  );
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, queries.couple);
  // If either record is null, nothing is drawn. children is called as a plain function, so hooks
  // used directly in it would belong to Loaded; callers should return a component for those.
  return petSkinBundle && couple && children(petSkinBundle, couple);
}

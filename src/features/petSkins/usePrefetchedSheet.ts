import { useEffect } from 'react';
import { useFragment } from 'react-relay';
import type { PetSkinSpriteDetailFragment$key } from '#/__generated__/PetSkinSpriteDetailFragment.graphql';
import { petSkinSpriteDetailFragment } from '#/operations/petSkin/PetSkin';
import { prefetchPicture } from '#/ui/views/prefetchPicture';

/** The server draws a sheet when it is first asked for, so it is better asked before anybody waits. */
export const usePrefetchedSheet = (sheet: PetSkinSpriteDetailFragment$key | null | undefined) => {
  const source = useFragment(petSkinSpriteDetailFragment, sheet)?.source;
  useEffect(() => {
    if (source) prefetchPicture({ uri: source });
  }, [source]);
};

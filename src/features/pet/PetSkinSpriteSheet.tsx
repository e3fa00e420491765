import { useFragment } from 'react-relay';
import type { PetSkinSpriteDetailFragment$key } from '../../__generated__/PetSkinSpriteDetailFragment.graphql';
import { petSkinSpriteDetailFragment } from '../../operations/petSkin/PetSkin';
import { LoopingSprite } from '../../ui/sprites/LoopingSprite';
import { spriteOf } from './spriteOf';

const DEFAULT_WIDTH = 220;

type Props = { fragmentKey?: PetSkinSpriteDetailFragment$key | null; width?: number };

/** A pet, bare or dressed, in one of its poses. */
export function PetSkinSpriteSheet({ fragmentKey, width }: Props) {
  const sheet = useFragment(petSkinSpriteDetailFragment, fragmentKey);
  if (!sheet) return null;
  return (
    <LoopingSprite
      key={`${sheet.source}-${sheet.rows}`}
      sprite={spriteOf(sheet)}
      width={width || DEFAULT_WIDTH}
    />
  );
}

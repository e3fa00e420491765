/*
 * Draws one sprite sheet and changes to another without a gap. While a new sheet loads, the old
 * one stays in sight and the new one lies unseen over it; its load event then makes it the shown
 * one.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetSkinSpriteDetailFragment$key } from '#/__generated__/PetSkinSpriteDetailFragment.graphql';
import { petSkinSpriteDetailFragment } from '#/operations/petSkin/PetSkin';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { spriteOf } from './spriteOf';

const DEFAULT_WIDTH = 220;

type Props = { fragmentKey?: PetSkinSpriteDetailFragment$key | null; width?: number };

/** A pet, bare or dressed, in one of its poses. It stays as it was until the next picture is there. */
export function PetSkinSpriteSheet({ fragmentKey, width: given }: Props) {
  // A width of 0 falls back to 220 as well, not just a missing one.
  const width = given || DEFAULT_WIDTH;
  const sheet = useFragment(petSkinSpriteDetailFragment, fragmentKey);
  const [shown, setShown] = useState(sheet);
  if (!sheet) return null;
  // With A shown and B handed in, both are drawn; once B has loaded, shown is B and A goes.
  const isNext = shown && shown.source !== sheet.source;
  return (
    <View>
      {(isNext ? [shown, sheet] : [sheet]).map((one) => (
        <View key={`${one.source}-${width}`} style={isNext && one === sheet && styles.next}>
          <LoopingSprite sprite={spriteOf(one)} width={width} onLoad={() => setShown(one)} />
        </View>
      ))}
    </View>
  );
}

const styles = { next: { position: 'absolute', opacity: 0 } } as const;

/*
 * Lays a looping effect over the sprite of the pet, both centred in a box 300 high. The fragment
 * supplies the sprite, the caller the effect, so one scene can serve different moments.
 */
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { petInfoFragment } from '#/operations/pet/Pet';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';

type Props = { pet: PetInfoFragment$key; effect: SpriteRecord };

/** The pet as it is, without its outfit, amid an effect. */
export function PetScene({ pet, effect }: Props) {
  const { spriteDetailStatus } = useFragment(petInfoFragment, pet);
  return (
    <View style={styles.scene}>
      <PetSkinSpriteSheet fragmentKey={spriteDetailStatus.status1} width={220} />
      <View pointerEvents="none" style={styles.effect}>
        <LoopingSprite sprite={effect} width={375} />
      </View>
    </View>
  );
}

/**
 * Out of the flow, the effect takes no room from the pet, though at 375 it is wider than its 220.
 */
const styles = {
  scene: { height: 300, alignItems: 'center', justifyContent: 'center' },
  effect: { position: 'absolute' },
} as const;

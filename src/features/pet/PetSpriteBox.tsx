import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { couplePetSkinFragment } from '#/operations/couplePetSkin/CouplePetSkin';
import { petInfoFragment } from '#/operations/pet/Pet';
import { Touchable } from '#/ui/buttons/Touchable';
import { HOME_NEED_CONNECT_SPRITE, SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { PetSkinSpriteSheet } from './PetSkinSpriteSheet';

export type PetBoxStatus =
  'needConnect' | 'celebrateConnection' | 'canAttend' | 'canEvolution' | 'showPet';

/** The pet's poses: calm, content, eager. */
export type PetStatus = 'status1' | 'status2' | 'status4';

type Props = {
  petBoxStatus: PetBoxStatus;
  petStatus: PetStatus;
  fragmentKey: PetInfoFragment$key;
  onPress?: () => void;
  size?: number;
  disabled?: boolean;
  /** Handed in by the pet's place in the room. */
  aspectRatio?: number;
};

const NEED_CONNECT_WIDTH = 170;
const EFFECT_WIDTH = 375;

/** The couple's pet, or what stands in its place while something else comes first. */
export function PetSpriteBox({
  petBoxStatus,
  petStatus,
  fragmentKey,
  onPress,
  size = 170,
  disabled = false,
  aspectRatio = 0,
}: Props) {
  const { t } = useTranslation();
  const pet = useFragment<PetInfoFragment$key>(petInfoFragment, fragmentKey);
  const skin = useFragment<CouplePetSkinFragment$key>(
    couplePetSkinFragment,
    pet.activeCouplePetSkin,
  );
  const isEvolving = petBoxStatus === 'canEvolution';
  // A pet that waits to evolve shows itself undressed.
  const worn = isEvolving ? undefined : skin?.item;
  const sheets = (worn ?? pet).spriteDetailStatus;
  const width = size * aspectRatio;

  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      activeOpacity={1}
      style={[styles.place, { minWidth: width, minHeight: width }]}
      aria-label={pet.petName ? `${pet.petName}${t('sp0309.nickname')}` : t('pet.default')}
    >
      {petBoxStatus === 'needConnect' && (
        <LoopingSprite sprite={HOME_NEED_CONNECT_SPRITE} width={NEED_CONNECT_WIDTH} />
      )}
      {(petBoxStatus === 'canAttend' || petBoxStatus === 'celebrateConnection') && (
        // A smaller room has no place for all of it, a larger one doesn't blow it up.
        <LoopingSprite
          sprite={SPRITE_IMAGES.DAILY_ATTENDANCE}
          width={size * Math.min(aspectRatio || 1, 1)}
        />
      )}
      {(isEvolving || petBoxStatus === 'showPet') && (
        <PetSkinSpriteSheet fragmentKey={sheets[petStatus]} width={width} />
      )}
      {isEvolving && (
        <View pointerEvents="none" style={styles.effect}>
          <LoopingSprite sprite={SPRITE_IMAGES.PET_EVOLUTION_ENABLE} width={EFFECT_WIDTH} />
        </View>
      )}
    </Touchable>
  );
}

const styles = {
  // What isn't as wide as the pet stands where the pet would.
  place: { alignItems: 'center', justifyContent: 'flex-end' },
  effect: { position: 'absolute', bottom: 0, left: '50%', marginLeft: -EFFECT_WIDTH / 2 },
} as const;

import type { ImageStyle, StyleProp } from 'react-native';
import { IMAGES } from '#/ui/pictures/petSkins';
import { Picture } from '#/ui/views/Picture';

type Props = { tier: string; style: StyleProp<ImageStyle> };

/** Marks an outfit as rare. Those of tier B do without one. */
export function PetSkinTierBadge({ tier, style }: Props) {
  if (tier === 'B') return null;
  return (
    <Picture
      source={tier === 'S' ? IMAGES.PETSKIN_TIER_BADGE_S : IMAGES.PETSKIN_TIER_BADGE_A}
      label={tier}
      style={style}
    />
  );
}

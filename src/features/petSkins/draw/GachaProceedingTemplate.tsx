/*
 * Plays the search while no outfit is known, then switches to a reveal that depends on the tier.
 * The change from null data to an outfit drives it: the loop is unmounted and Reveal mounts in its
 * place.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { PetSkinTierFragment$key } from '#/__generated__/PetSkinTierFragment.graphql';
import { petSkinTierFragment } from '#/operations/petSkin/PetSkin';
import { PET_SKIN_SPRITES } from '#/ui/pictures/petSkins';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { WardrobeScene } from './WardrobeScene';

type Props = { data: PetSkinTierFragment$key | null };

/** Pobby searches until the outfit is known; then the light tells how rare it is. */
export function GachaProceedingTemplate({ data }: Props) {
  const { t } = useTranslation();
  // Null data gives a null fragment, and so an undefined tier.
  const tier = useFragment(petSkinTierFragment, data)?.tier;
  return (
    <WardrobeScene
      title={t('petSkin.gachaProceedingTemplateTitle')}
      description={t('petSkin.gachaProceedingTemplateDesc')}
    >
      {(width) =>
        tier ? (
          <Reveal isRarest={tier === 'S'} width={width} />
        ) : (
          <LoopingSprite sprite={PET_SKIN_SPRITES.PET_SKIN_GACHA_LOADING} width={width} />
        )
      }
    </WardrobeScene>
  );
}

function Reveal({ isRarest, width }: { isRarest: boolean; width: number }) {
  const sheet = useRef<SpriteSheetHandle>(null);
  const { PET_SKIN_GACHA_PROGRESS_S, PET_SKIN_GACHA_PROGRESS_B } = PET_SKIN_SPRITES;
  // Tier S has its own sheet; A and B share the other, so the light does not tell those two apart.
  const sprite = isRarest ? PET_SKIN_GACHA_PROGRESS_S : PET_SKIN_GACHA_PROGRESS_B;
  const { fps } = sprite;
  // Follows the first run and keeps the sheet moving until the parent takes this view away. The
  // optional call covers a handle that is already gone.
  const goOn = () => sheet.current?.play({ type: 'loop', fps, loop: true });
  // Playing begins in onLoad, once the sheet has its picture, and the basic run hands over to the
  // loop when it finishes.
  return (
    <SpriteSheet
      {...sprite}
      ref={sheet}
      width={width}
      onLoad={() => sheet.current?.play({ type: 'basic', fps, onFinish: goOn })}
    />
  );
}

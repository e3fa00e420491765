/*
 * Shows the pet amid the effect for an evolution that can be started, with its current title and a
 * hint beneath. The fragment key goes on to the scene as it is, and is read here for the title
 * alone. A press on the scene calls `onPress`; the texts below lie outside the touchable.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { petInfoFragment } from '#/operations/pet/Pet';
import { Touchable } from '#/ui/buttons/Touchable';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { Typography } from '#/ui/text/Typography';
import { commonUtils } from '#/utils/commonUtils';
import { PetScene } from './PetScene';

type Props = { pet: PetInfoFragment$key; onPress: () => void };

export function PetBeforeEvolutionTemplate({ pet, onPress }: Props) {
  const { t } = useTranslation();
  // The title may be missing, so an empty string takes its place before the helper gets it.
  const { currentTitle } = useFragment(petInfoFragment, pet);
  return (
    <>
      <Touchable activeOpacity={1} onPress={onPress} aria-label={t('sp0308.touchDescription')}>
        <PetScene pet={pet} effect={SPRITE_IMAGES.PET_EVOLUTION_ENABLE} />
      </Touchable>
      <Typography variant="title1Bold" style={styles.title}>
        {commonUtils.replaceChevronsWithNewline(currentTitle ?? '')}
      </Typography>
      <Typography variant="body1Regular">{t('sp0308.touchDescription')}</Typography>
    </>
  );
}

const styles = { title: { marginTop: 20, marginBottom: 10, paddingHorizontal: 20 } } as const;

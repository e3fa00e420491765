/*
 * Presents the evolved pet with its title and message, then offers the way out. At one certain
 * level, and only if the outfit feature is available, it also announces the outfits and offers to
 * browse them. A single condition steers both the extra line and the choice of buttons, so the two
 * can't disagree.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { petInfoFragment } from '#/operations/pet/Pet';
import { PET_LEVELS } from '#/rules';
import { Button } from '#/ui/buttons/Button';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { Typography } from '#/ui/text/Typography';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { commonUtils } from '#/utils/commonUtils';
import { PetScene } from './PetScene';

type Props = {
  pet: PetInfoFragment$key;
  /**
   * Serves as the confirm button or as the cancel button, whichever is drawn, so leaving is
   * possible in both cases.
   */
  onLeave: () => void;
  /**
   * Called only from the pair of buttons, so never when the outfits aren't announced.
   */
  onBrowseOutfits: () => void;
};

export function PetAfterEvolutionTemplate({ pet, onLeave, onBrowseOutfits }: Props) {
  const { t } = useTranslation();
  const { upgradeTitle, upgradeMessage, evolutionStatus } = useFragment(petInfoFragment, pet);
  const { isPetSkinAvailable } = useNewFeature().newFeaturesAvailable;
  // Compares for equality, so the news appears at exactly this level and at no other. If
  // PET_LEVELS were 5, a status of 4 would bring it, while 3 would get the plain confirm button.
  const hasNewWardrobe = isPetSkinAvailable && evolutionStatus === PET_LEVELS - 1;

  // The buttons stand outside the animated view, so its 3500 ms don't hold them back. A missing
  // title or message becomes an empty string before its chevrons are replaced.
  return (
    <>
      <OpacityAnimatedView duration={3500} style={styles.news}>
        <PetScene pet={pet} effect={SPRITE_IMAGES.PET_LEVEL_UP_EFFECT} />
        <Typography variant="title1Bold" role="heading" style={styles.title}>
          {commonUtils.replaceChevronsWithNewline(upgradeTitle ?? '')}
        </Typography>
        <Typography variant="body1Regular">
          {commonUtils.replaceChevronsWithNewline(upgradeMessage ?? '')}
        </Typography>
        {hasNewWardrobe && (
          <Typography variant="body1Regular" style={styles.wardrobe}>
            {t('petSkin.open')}
          </Typography>
        )}
      </OpacityAnimatedView>
      <View style={styles.buttons}>
        {hasNewWardrobe ? (
          <ButtonPair
            left={{ title: t('common.cancel'), onPress: onLeave }}
            right={{ title: t('petSkin.browse'), onPress: onBrowseOutfits }}
            style={styles.pair}
          />
        ) : (
          <Button title={t('common.confirm')} width={270} onPress={onLeave} />
        )}
      </View>
    </>
  );
}

const styles = {
  news: { alignItems: 'center', paddingHorizontal: 20 },
  title: { marginTop: 20, marginBottom: 10 },
  wardrobe: { marginTop: 10 },
  buttons: { marginTop: 20 },
  pair: { gap: 15 },
} as const;

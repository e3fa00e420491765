/*
 * Shows the pet with its new name and waits for the last word. `isRenaming` picks between two sets
 * of texts, though the cancel button reads the same in both. No request is sent from here: the
 * right button only calls `onRegister`, the left one `onLeave`, and the back icon of the frame
 * `onBack`.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { petInfoFragment } from '#/operations/pet/Pet';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';
import { InitialSideTemplate } from './InitialSideTemplate';

type Props = {
  pet?: PetInfoFragment$key;
  isRenaming: boolean;
  newName?: string;
  onBack: () => void;
  onLeave: () => void;
  onRegister: () => void;
};

/** One last look at the pet and its name, before it is paid for. */
export function ConfirmSlideOrganizer({
  pet,
  isRenaming,
  newName: petName,
  onBack,
  onLeave,
  onRegister,
}: Props) {
  const { t } = useTranslation();
  // Without a pet there is no fragment data either, so the sprite gets an undefined key while the
  // words and buttons still show.
  const info = useFragment(petInfoFragment, pet);
  return (
    <InitialSideTemplate
      title={t(isRenaming ? 'sp0310.titleRename' : 'sp0310.titleName', { petName })}
      subtext={t(isRenaming ? 'sp0310.subtextRename' : 'sp0310.subtextName', { petName })}
      onBack={onBack}
      buttons={
        <ButtonPair
          left={{ title: t('sp0310.buttonCancelName'), onPress: onLeave }}
          right={{
            title: t(isRenaming ? 'sp0310.buttonRegisterRename' : 'sp0310.buttonRegisterName'),
            onPress: onRegister,
          }}
        />
      }
    >
      <Picture source={IMAGES.TIME_PATCH} resizeMode="stretch" style={styles.patch} />
      <PetSkinSpriteSheet fragmentKey={info?.spriteDetailStatus.status1} width={220} />
    </InitialSideTemplate>
  );
}

/**
 * Out of the flow, so the patch doesn't push the pet aside.
 */
const styles = {
  patch: { position: 'absolute', top: 14, width: 300, height: 270 },
} as const;

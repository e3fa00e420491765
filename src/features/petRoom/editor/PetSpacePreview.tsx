import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { useCouple } from '#/app/session/useCouple';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { PetSpace } from '#/features/petRoom/PetSpace';
import { roomPositions } from '#/features/petRoom/roomPositions';
import { couplePetSkinFragment } from '#/operations/couplePetSkin/CouplePetSkin';
import { petInfoFragment } from '#/operations/pet/Pet';
import { useCandidate } from './useCandidate';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';

/** The couple's room, with what is being tried out. */
export function PetSpacePreview({ previewWidth }: { previewWidth: number }) {
  const { t } = useTranslation();
  const { activeObjetItem, activePet } = useCouple();
  const { petName } = useFragment<PetInfoFragment$key>(petInfoFragment, activePet.pet);
  const position = usePetSpaceCustomPageStore((state) => state.selectedPetSpaceObjet.position);
  const { candidateKey } = useCandidate(position);
  return (
    <PetSpace
      isPreviewMode
      previewWidth={previewWidth}
      fragmentKeys={roomPositions(activeObjetItem)}
      editingObjetPosition={position}
      editingObjetFragmentKey={candidateKey}
    >
      <PetSpace.PetBox>
        <ContentPet fragmentKey={activePet.pet} />
      </PetSpace.PetBox>
      <PetSpace.BottomTextBoxContainer>
        <PetSpace.BottomTextBox
          disabled
          text={petName ? t('sp1402.descriptionWithPet', { petName }) : t('sp1402.description')}
        />
      </PetSpace.BottomTextBoxContainer>
    </PetSpace>
  );
}

type PetProps = {
  fragmentKey: PetInfoFragment$key;
  /** Handed in by the pet's place in the room. */
  aspectRatio?: number;
};

/** In what it wears. */
function ContentPet({ fragmentKey, aspectRatio = 1 }: PetProps) {
  const pet = useFragment(petInfoFragment, fragmentKey);
  const skin = useFragment<CouplePetSkinFragment$key>(
    couplePetSkinFragment,
    pet.activeCouplePetSkin,
  );
  const { status2 } = (skin?.item ?? pet).spriteDetailStatus;
  return <PetSkinSpriteSheet fragmentKey={status2} width={170 * aspectRatio} />;
}

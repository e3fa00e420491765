import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { PetSpaceObjetBoxByPositionFragment$key } from '#/__generated__/PetSpaceObjetBoxByPositionFragment.graphql';
import type { PetSpaceObjetFragment$key } from '#/__generated__/PetSpaceObjetFragment.graphql';
import { placeName } from '#/features/petRoom/placeName';
import { ObjetType } from '#/operations/petSpace/objetType';
import {
  petSpaceObjetBoxByPositionFragment,
  petSpaceObjetFragment,
} from '#/operations/petSpace/PetSpace';
import { OBJET_DEFAULT_IMAGES } from '#/ui/pictures/images';
import { ObjetItemBoxLayout } from './ObjetItemBoxLayout';
import { pictureOf } from './pictureOf';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';

type Props = {
  fragmentKey: PetSpaceObjetBoxByPositionFragment$key;
  /** The couple's room, which hears of the partner's changes, too. */
  room: ReadonlyMap<ObjetType, PetSpaceObjetFragment$key | null>;
};

/** A place of the room with what stands there. */
export function PetSpaceObjetBox({ fragmentKey, room }: Props) {
  const { t } = useTranslation();
  const select = usePetSpaceCustomPageStore((state) => state.setSelectedPetSpaceObjet);
  const { position, hasNewItems } = useFragment(petSpaceObjetBoxByPositionFragment, fragmentKey);
  const objet = useFragment(petSpaceObjetFragment, room.get(position));
  return (
    <ObjetItemBoxLayout
      text={t(placeName(position))}
      source={pictureOf(objet?.image) ?? { image: OBJET_DEFAULT_IMAGES[position] }}
      isNew={hasNewItems}
      shouldPlaySpriteImage={position === ObjetType.SPECIAL}
      onPress={() => select({ position })}
    />
  );
}

import { useFragment } from 'react-relay';
import { useCouple } from '#/app/session/useCouple';
import { roomPositions } from '#/features/petRoom/roomPositions';
import type { ObjetType } from '#/operations/petSpace/objetType';
import { petSpaceObjetFragment } from '#/operations/petSpace/PetSpace';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';

/** What stands at a place, and what is tried out there: the same until something else is picked. */
export const useCandidate = (position: ObjetType | undefined) => {
  const entries = roomPositions(useCouple().activeObjetItem);
  const standing = entries.find((entry) => entry.position === position)?.fragmentKey ?? null;
  const picked = usePetSpaceCustomPageStore((state) => state.selectedPetSpaceObjet.fragmentKey);
  const candidateKey = picked === undefined ? standing : picked;
  return {
    placed: useFragment(petSpaceObjetFragment, standing),
    candidate: useFragment(petSpaceObjetFragment, candidateKey),
    candidateKey,
  };
};

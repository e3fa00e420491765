import { EGG_LEVELS } from '#/rules';
import { UserCustomProperty as Property } from './eventNames';

type Pet = { petNumber: string; evolutionStatus: number };

/** How far the pet has grown, for events and the user's own facts. Once hatched, it goes on counting from the egg's levels. */
export const petLevel = ({ petNumber, evolutionStatus }: Pet) => ({
  [Property.COUPLE_PET_LEVEL]: `${petNumber}${evolutionStatus}`,
  [Property.COUPLE_PTE_LEVEL_NUMBER]:
    petNumber === 'CE' ? evolutionStatus : evolutionStatus + EGG_LEVELS,
});

import { PET_LEVEL_INCREMENTS } from '#/app/config/constants';
import { UserCustomProperty as Property } from './eventNames';

type Pet = { petNumber: string; evolutionStatus: number };

/** How far the pet has grown, for events and the user's own facts. */
export const petLevel = ({ petNumber, evolutionStatus }: Pet) => ({
  [Property.COUPLE_PET_LEVEL]: `${petNumber}${evolutionStatus}`,
  [Property.COUPLE_PTE_LEVEL_NUMBER]:
    petNumber === 'CE' ? evolutionStatus : evolutionStatus + PET_LEVEL_INCREMENTS,
});

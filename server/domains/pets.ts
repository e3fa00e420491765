/*
 * Grows a couple's pet by the questions both partners have answered, and lets the couple name it
 * for pebbles. The pet climbs a ladder of steps, eggs first. The shared answers set how far it may
 * climb, a member's `watchedPetStep` how far that member has seen it climb, and the couple's
 * `petStep` the furthest that either has confirmed through `checkPetEvolve`. What phones read
 * about the pet is worked out from one step and the couple's row, by way of `petAt`.
 */
import {
  EGG_LEVELS,
  PET_LEVELS,
  PET_NAME_LIMIT,
  PET_NAME_PRICE,
  PET_RENAME_PRICE,
} from '../../src/rules.ts';
import { petTexts } from '../content/pets.ts';
import { checkedText } from '../frame/input.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Context } from '../frame/world.ts';
import {
  type Couple,
  coupleOf,
  findCouple,
  memberOf,
  reloadCouple,
  statusOf,
  type User,
} from './caller.ts';
import { recordHistory } from './histories.ts';
import { spriteOf } from './pictures.ts';
import { spendPebbles } from './purse.ts';
import { pushToPartner } from './pushes.ts';
import { sharedAnswerCount } from './questions.ts';

/**
 * Steps count from 0, hence the 1 taken off: 2 egg and 3 pet levels would make steps 0 to 4.
 */
const LAST_STEP = EGG_LEVELS + PET_LEVELS - 1;

export const petKinds = ['CA', 'CB', 'CO', 'CAB'] as const;

type Pet = {
  id: string;
  petNumber: Couple['petKind'] | 'CE';
  evolutionStatus: number;
  couple: Couple;
};

const textsOf = ({ petNumber, evolutionStatus, couple }: Pet) =>
  petTexts[couple.locale][petNumber][evolutionStatus];

/**
 * `evolutionStatus` starts again at 0 after the egg, so step `EGG_LEVELS` is the first stage of
 * the couple's own kind. The couple travels along because the PetNode fields need its locale and
 * name.
 */
export const petAt = (couple: Couple, step: number): Pet => {
  const isEgg = step < EGG_LEVELS;
  const petNumber = isEgg ? 'CE' : couple.petKind;
  const evolutionStatus = isEgg ? step : step - EGG_LEVELS;
  return { id: `${couple.id}-${petNumber}${evolutionStatus}`, petNumber, evolutionStatus, couple };
};

/** Step n takes n more shared answers than the one before: 1, 3, 6, 10 … in all. */
const grownStep = (answers: number) =>
  Math.min(Math.floor((Math.sqrt(8 * answers + 1) - 1) / 2), LAST_STEP);

/** The evolution that the caller has yet to watch. */
const pendingEvolution = (context: Context, couple: Couple) => {
  const { watchedPetStep } = memberOf(context, couple);
  // Six shared answers make step 3, if the ladder is that long. A member who has watched step 1 is
  // then shown 1 to 2, and 2 to 3 only after confirming the first.
  if (watchedPetStep >= grownStep(sharedAnswerCount(context, couple))) return null;
  return {
    currentPet: petAt(couple, watchedPetStep),
    nextPet: petAt(couple, watchedPetStep + 1),
  };
};

const petSprites = (context: Context, { petNumber, evolutionStatus }: Pet) => {
  const name = `pets/${petNumber}${evolutionStatus}`;
  return {
    status1: spriteOf(context, `${name}-status1`),
    status2: spriteOf(context, `${name}-status2`),
    status4: spriteOf(context, `${name}-status4`),
  };
};

/**
 * Paying comes first: `spendPebbles` throws when the pebbles don't suffice, and the name stays as
 * it was. The couple it returns still has the old name, so the row is read once more.
 */
const renamePet = (context: Context, couple: Couple, petName: string, price: number) => {
  spendPebbles(context, couple, price);
  context.database.change`UPDATE couples SET petName = ${petName} WHERE id = ${couple.id}`;
  return reloadCouple(context);
};

export const resolvers = {
  Mutation: {
    checkPetEvolve(_, _args, context) {
      const { database } = context;
      const couple = coupleOf(context);
      // Nothing pending counts as success too, so repeated calls can't carry a member past the
      // step that the answers have earned.
      if (!pendingEvolution(context, couple)) return true;
      const { id, watchedPetStep } = memberOf(context, couple);
      const step = watchedPetStep + 1;
      database.change`
        UPDATE members SET watchedPetStep = ${step} WHERE coupleId = ${couple.id} AND userId = ${id}`;
      // Only the first of the two to watch a step moves the couple's pet and writes the history.
      // The second one catches up in `members` alone.
      if (step > couple.petStep) {
        database.change`UPDATE couples SET petStep = ${step} WHERE id = ${couple.id}`;
        recordHistory(context, couple, 'EvolvePetHistorySubset');
      }
      return true;
    },

    // A phone that sends a name again has missed its confirmation: the pet has the name already, and it is paid.
    namingPet(_, { input }: Input<{ petName: string }>, context) {
      const couple = coupleOf(context);
      const petName = checkedText(input.petName.trim(), 'name', PET_NAME_LIMIT);
      if (couple.petName === petName) return { couple };
      if (statusOf(context, couple) !== 'CONNECTED') throw new Refusal('Name your pet together.');
      // This looks at the step that a member has confirmed, not at the one the answers have
      // earned.
      if (couple.petStep === 0) throw new Refusal('Your pet is too young for a name.');
      if (couple.petName) throw new Refusal('Your pet has a name already.');
      const named = renamePet(context, couple, petName, PET_NAME_PRICE);
      recordHistory(context, couple, 'NamingPetHistorySubset', { petName });
      pushToPartner(context, couple, 'NAMING_PET', { currentPebble: `${named.pebble}`, petName });
      return { couple: named };
    },

    renamingPet(_, { input }: Input<{ petName: string }>, context) {
      const couple = coupleOf(context);
      const petName = checkedText(input.petName.trim(), 'name', PET_NAME_LIMIT);
      if (!couple.petName) throw new Refusal('Your pet has no name yet.');
      // Comes before the payment, so sending the present name again costs nothing.
      if (couple.petName === petName) return { couple };
      const renamed = renamePet(context, couple, petName, PET_RENAME_PRICE);
      recordHistory(context, couple, 'ChangePetNameHistorySubset', { petName });
      pushToPartner(context, couple, 'CHANGE_PET_NAME', {
        currentPebble: `${renamed.pebble}`,
        petName,
      });
      return { couple: renamed };
    },
  },

  CoupleNode: {
    // Follows the couple's step, so a member who lags behind gets the newer pet here while
    // `evolvePetInfo` still offers the evolution to watch.
    activePet: (couple: Couple) => ({ pet: petAt(couple, couple.petStep) }),
  },

  UserStatusNode: {
    evolvePetInfo: (_: User, _args, context) => {
      const couple = findCouple(context);
      return couple && pendingEvolution(context, couple);
    },
  },

  PetNode: {
    petName: ({ couple }: Pet) => couple.petName,
    currentTitle: (pet: Pet) => textsOf(pet)?.currentTitle,
    upgradeTitle: (pet: Pet) => textsOf(pet)?.upgradeTitle,
    upgradeMessage: (pet: Pet) => textsOf(pet)?.upgradeMessage,
    spriteDetailStatus: (pet: Pet, _, context) => petSprites(context, pet),
  },
} satisfies Resolvers;

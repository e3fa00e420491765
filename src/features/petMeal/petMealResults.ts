import { number, type } from 'superstruct';
import { MEAL_PEBBLES, MEALS_A_DAY } from '#/rules';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

/** After the day's first meal. */
export const ADDABLE_PET_MEAL_MAX_COUNT = MEALS_A_DAY - 1;

/** How the pet liked its meal, and the field of the configuration that says what it pays for that. */
const PEBBLE_FIELDS = {
  fail: 'failurePebble',
  success: 'successPebble',
  jackpot: 'jackPotPebble',
} as const;
export type PetMealType = keyof typeof PEBBLE_FIELDS;

const petMealConfig = type({
  failurePebble: number(),
  successPebble: number(),
  jackPotPebble: number(),
});
const DEFAULT_PEBBLES = {
  failurePebble: MEAL_PEBBLES.FAIL,
  successPebble: MEAL_PEBBLES.SUCCESS,
  jackPotPebble: MEAL_PEBBLES.JACKPOT,
};

export const isPetMealType = (kind: string): kind is PetMealType =>
  Object.hasOwn(PEBBLE_FIELDS, kind);

export const getPetMealPebbleAmount = (kind: string) => {
  if (!isPetMealType(kind)) throw new Error(`No such result of a meal: ${kind}`);
  const pebbles = keyValueStorage.getObject(STORAGE.PET_MEAL_CONFIG, petMealConfig);
  return (pebbles ?? DEFAULT_PEBBLES)[PEBBLE_FIELDS[kind]];
};

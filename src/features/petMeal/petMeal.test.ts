/*
 * Checks with two tables what a meal pays and what it plays, above all where the configuration or
 * the file can't be used and the defaults step in.
 */
import { crashReporter } from '#/platform/crashReporter';
import { MEAL_DISHES, MEAL_PEBBLES } from '#/rules';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { getPetMealInfo } from './petMealFile';
import { getPetMealPebbleAmount } from './petMealResults';

// A configuration counts as a whole or not at all: without jackPotPebble, the 5 and the 7 are
// dropped too. The unknown field "more" does no harm.
test.each([
  { stored: undefined, pebbles: Object.values(MEAL_PEBBLES) },
  {
    stored: { failurePebble: 5, successPebble: 7, jackPotPebble: 50, more: 1 },
    pebbles: [5, 7, 50],
  },
  { stored: { failurePebble: 5, successPebble: 7 }, pebbles: Object.values(MEAL_PEBBLES) },
])('$stored pays $pebbles', ({ stored, pebbles }) => {
  keyValueStorage.setObject(STORAGE.PET_MEAL_CONFIG, stored ?? null);
  expect(['fail', 'success', 'jackpot'].map(getPetMealPebbleAmount)).toEqual(pebbles);
});

const server = 'https://media.example/meals';
// Variant 5 of a success lies beyond the default file's and becomes 1, while 3 stays. A missing
// file is no error, but "winter.riv?v=2" doesn't end in .riv and is reported.
test.each([
  { url: `${server}/winter.riv`, petMealType: 'success', petMealNumber: 3, plays: 3, reports: 0 },
  { url: `${server}/winter.riv`, petMealType: 'success', petMealNumber: 5, plays: 1, reports: 0 },
  {
    url: 'petmeal_default.riv',
    petMealType: 'fail',
    petMealNumber: MEAL_DISHES.FAIL,
    plays: MEAL_DISHES.FAIL,
    reports: 0,
  },
  {
    url: `${server}/winter.riv?v=2`,
    petMealType: 'fail',
    petMealNumber: MEAL_DISHES.FAIL + 1,
    plays: 1,
    reports: 1,
  },
] as const)('$url with $petMealType $petMealNumber', async ({ plays, reports, ...meal }) => {
  // Reset for each row, so that the reports of one aren't counted in the next.
  const report = jest.spyOn(crashReporter, 'captureException').mockReset();
  expect(await getPetMealInfo(meal)).toMatchObject({
    resourceName: 'petmeal_default',
    petMealNumber: plays,
  });
  expect(report).toHaveBeenCalledTimes(reports);
});

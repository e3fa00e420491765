/*
 * Turns the server's request into what the app can play: a resource name, the result and the
 * number of a variant. The file's name is cut from the URL and looked up among the bundled files;
 * nothing is downloaded. An unknown name falls back to the default file quietly, a malformed one
 * after a report. Only for the default file is the number checked against the variants that it
 * has.
 */
import petMealDefault from '#/assets/rive/petmeal_default.riv';
import { crashReporter } from '#/platform/crashReporter';
import { MEAL_DISHES } from '#/rules';
import type { PetMealType } from './petMealResults';

const DEFAULT_FILE_NAME_WITH_EXTENSION = 'petmeal_default.riv';
/**
 * The highest variant number that the default file has for each result.
 */
const DEFAULT_PET_MEAL_MAX_COUNT_MAPPER = {
  fail: MEAL_DISHES.FAIL,
  success: MEAL_DISHES.SUCCESS,
  jackpot: MEAL_DISHES.JACKPOT,
};
const DEFAULT_PET_MEAL_NUMBER = 1;

/** The animations that the app carries, by the names that the server gives them. */
const FILES: Record<string, string> = { [DEFAULT_FILE_NAME_WITH_EXTENSION]: petMealDefault };

/**
 * Looks at own keys only, so that a name like "toString" doesn't pass for a file.
 */
export const checkFileExistsInBundle = async (name: string) => Object.hasOwn(FILES, name);

/**
 * Cuts at the first dot, and addressOf puts ".riv" back. A name in FILES must therefore have no
 * other dot.
 */
export const getResourceName = (fileName: string) => fileName.split('.')[0] ?? '';

export const addressOf = (resourceName: string) => FILES[`${resourceName}.riv`] ?? '';

const report = (message: string, extra: unknown) =>
  crashReporter.captureException({ error: new Error(message), extra });

const findNamedFile = async (url: string) => {
  // "meals/winter.riv" gives "winter.riv". Without a slash lastIndexOf returns -1, and the whole
  // string is the name.
  const name = url.slice(url.lastIndexOf('/') + 1);
  if (!name.endsWith('.riv')) throw new Error(`Invalid Rive file name: ${name}`);
  return (await checkFileExistsInBundle(name)) ? name : undefined;
};

type FileChoice = { url: string; defaultFileName: string };

/** The file that the server names, or else the app's own. */
export const getRiveFileName = async ({ url, defaultFileName }: FileChoice) => {
  // After a report this resolves to undefined, so a bad name goes on to the default file instead
  // of failing the meal.
  const named = await findNamedFile(url).catch((error) => {
    report(`Error when checking file exists / url: ${url}`, error);
  });
  if (named) return named;
  const hasDefault = await checkFileExistsInBundle(defaultFileName).catch((error) => {
    report(`Error when checking default file exists / defaultFileName: ${defaultFileName}`, error);
  });
  if (hasDefault) return defaultFileName;
  throw new Error('No Rive file to show');
};

export type PetMealRequest = { url: string; petMealType: PetMealType; petMealNumber: number };

/** What to play. The app's own file shows its first variant where the server means one that it hasn't got. */
export const getPetMealInfo = async ({ url, petMealType, petMealNumber }: PetMealRequest) => {
  const fileName = await getRiveFileName({
    url,
    defaultFileName: DEFAULT_FILE_NAME_WITH_EXTENSION,
  });
  // If the file has 4 variants for a success, 4 is played as it is and 5 becomes 1.
  const isBeyond =
    fileName === DEFAULT_FILE_NAME_WITH_EXTENSION &&
    petMealNumber > DEFAULT_PET_MEAL_MAX_COUNT_MAPPER[petMealType];
  return {
    resourceName: getResourceName(fileName),
    petMealType,
    petMealNumber: isBeyond ? DEFAULT_PET_MEAL_NUMBER : petMealNumber,
  };
};

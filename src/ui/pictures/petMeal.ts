import petMealFail from '#/assets/images/petMeal/petMealFail.png';
import petMealJackpot from '#/assets/images/petMeal/petMealJackpot.png';
import petMealSuccess from '#/assets/images/petMeal/petMealSuccess.png';
import petMealTutorial from '#/assets/images/petMeal/petMealTutorial.png';
import { IMAGES as SHARED } from './images';

/** The pet's meal. */
export const IMAGES = {
  ...SHARED,
  /** 298 × 190 */
  PET_MEAL_TUTORIAL: petMealTutorial,
  /** 340 × 220 */
  PET_MEAL_FAIL: petMealFail,
  /** 340 × 220 */
  PET_MEAL_SUCCESS: petMealSuccess,
  /** 340 × 220 */
  PET_MEAL_JACKPOT: petMealJackpot,
};

import { sheet, still } from '../picture.ts';
import { stoneSheet } from '../room/house.ts';
import { spoon } from '../screens/hands.ts';

/** The sleeping pet and its meals. */
export const files = [
  still('images/dormant/dormantQuestionBox', [375, 125], 375, stoneSheet),
  sheet('petMeal/spoon', 50, { columns: 4, draw: (t) => spoon(t, 'plain') }),
  sheet('petMeal/spoonNew', 50, { columns: 4, draw: (t) => spoon(t, 'isNew') }),
  sheet('petMeal/spoonAd', 50, { columns: 4, draw: (t) => spoon(t, 'ad') }),
];

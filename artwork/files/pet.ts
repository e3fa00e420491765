import { stoneSheet } from '../room/house.ts';
import * as stone from '../room/stone.ts';
import { spoon } from '../screens/hands.ts';
import { stoneNews } from '../screens/notices.ts';
import { sheet, still } from './picture.ts';

/** The sleeping pet and its meals. */
export const petFiles = [
  still('images/dormant/dormantQuestionBox', [375, 125], 375, stoneSheet),
  still('images/dormant/tutorial', [340, 222], 340, () => stoneNews()),
  sheet('dormant/dormantDefault', 170, { columns: 3, draw: stone.sleepingStone }),
  sheet('dormant/dormantInteraction', 170, { columns: 3, draw: stone.dustyStone }),
  sheet('dormant/dormantUnlockAvailable', 170, { columns: 3, draw: stone.knockingStone }),
  sheet('dormant/dormantUnlock', 375, { columns: 6, draw: stone.breakingStone }),
  sheet('petMeal/spoon', 50, { columns: 4, draw: (t) => spoon(t, 'plain') }),
  sheet('petMeal/spoonNew', 50, { columns: 4, draw: (t) => spoon(t, 'isNew') }),
  sheet('petMeal/spoonAd', 50, { columns: 4, draw: (t) => spoon(t, 'ad') }),
];

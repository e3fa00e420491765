import { still } from '../picture.ts';
import * as draw from '../screens/marks.ts';

export const files = [
  still('images/check', [60, 60], 55, draw.check),
  still('images/labelNew', [51, 30], 51, draw.labelNew),
  still('images/labelUnique', [71, 30], 71, draw.labelUnique),
  still('images/star', [24, 24], 24, draw.starGold),
  still('images/starMono', [24, 24], 24, draw.starMono),
];

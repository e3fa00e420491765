import { SQUARE, still } from '../picture.ts';
import * as draw from '../screens/shopItems.ts';

export const files = [
  still('images/memo', SQUARE, 90, draw.memo),
  still('images/changePetName', SQUARE, 90, draw.changePetName),
  still('images/backgroundItemButtonBox', [120, 120], 120, draw.backgroundItemButtonBox),
  still('images/backgroundBanner', [255, 50], 255, draw.backgroundBanner),
  still('images/diary/diary', SQUARE, 90, draw.diary),
];

import type { Picture } from '../picture.ts';
import * as family from '../screens/family.ts';

/** What the server gives out under fixed addresses. */
export const files: Picture[] = [
  {
    file: 'public/upload/ad/fallback/default/1.png',
    w: 375,
    h: 560,
    draw: family.homeAd,
    pixels: 1125,
    palette: true,
  },
  {
    file: 'public/invitation.png',
    w: 1200,
    h: 630,
    draw: family.invitation,
    pixels: 1200,
    palette: true,
  },
];

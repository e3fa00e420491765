import { type Frame, film, sheet, still } from '../picture.ts';
import {
  askingSlide,
  feedingPet,
  feedingSlide,
  meetingSlide,
  type SlideLanguage,
} from '../screens/landing.ts';

const LANGUAGES: Record<string, SlideLanguage> = { Ko: 'ko', Ja: 'ja', En: 'en', Tw: 'tw' };
const SLIDE: Frame = [375, 420];

/** The slides before signing in. */
export const files = [
  ...Object.entries(LANGUAGES).flatMap(([name, language]) => [
    sheet(`LandingPageMotion1${name}`, 375, {
      columns: 4,
      frame: SLIDE,
      draw: (t) => askingSlide(language, t),
    }),
    still(`images/LandingPage2${name}`, [375, 375], 375, () => feedingSlide(language)),
  ]),
  sheet('LandingPageMotion3', 375, { columns: 5, frame: SLIDE, draw: meetingSlide }),
  film('LandingPageMotion2', 185, { columns: 6, frame: [185, 185], draw: feedingPet }, 160),
];

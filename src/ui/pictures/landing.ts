/*
 * Gives the landing slides their artwork by language: a sprite sheet for the first slide, a still
 * picture for the second, and one sheet for the third whatever the language. The two tables have
 * the same seven keys, so a language added to one needs its entry in the other.
 */
import landingPage2En from '#/assets/images/LandingPage2En.png';
import landingPage2Ja from '#/assets/images/LandingPage2Ja.png';
import landingPage2Ko from '#/assets/images/LandingPage2Ko.png';
import landingPage2Tw from '#/assets/images/LandingPage2Tw.png';
import motion1En from '#/assets/images/sprites/LandingPageMotion1En.png';
import motion1Ja from '#/assets/images/sprites/LandingPageMotion1Ja.png';
import motion1Ko from '#/assets/images/sprites/LandingPageMotion1Ko.png';
import motion1Tw from '#/assets/images/sprites/LandingPageMotion1Tw.png';
import motion3 from '#/assets/images/sprites/LandingPageMotion3.png';
import { sheet, upTo } from './sheet';

/**
 * One record shared by `en`, `es`, `de` and `fr`, so a change here reaches all four.
 */
const english = sheet(motion1En, 4, 3, { basic: upTo(4) });

/** The first slide, 375 × 420, by the device's language. */
export const LANDING_SPRITES_FIRST = {
  ko: sheet(motion1Ko, 4, 3, { basic: upTo(4) }),
  en: english,
  ja: sheet(motion1Ja, 4, 3, { basic: upTo(4) }),
  tw: sheet(motion1Tw, 4, 3, { basic: upTo(4) }),
  es: english,
  de: english,
  fr: english,
};

/** The second slide, 375 × 375; its pet is `LANDING_PAGE_MOTION_2`. */
export const LANDING_IMAGE_SECOND = {
  ko: landingPage2Ko,
  en: landingPage2En,
  ja: landingPage2Ja,
  tw: landingPage2Tw,
  es: landingPage2En,
  de: landingPage2En,
  fr: landingPage2En,
};

/** The third slide, 375 × 420. */
export const LANDING_PAGE_SPRITES_THIRD = sheet(motion3, 5, 6, { basic: upTo(5) });

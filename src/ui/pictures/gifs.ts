import landingPageMotion2 from '../../assets/images/gifs/LandingPageMotion2.gif';

/** Pictures that move by themselves. */
export const GIFS = {
  /** 185 × 185 */
  LANDING_PAGE_MOTION_2: landingPageMotion2,
};

import downloadProgress from '#/assets/images/gifs/downloadProgress.gif';
import landingPageMotion2 from '#/assets/images/gifs/LandingPageMotion2.gif';

/** Pictures that move by themselves. */
export const GIFS = {
  /** 185 × 185 */
  LANDING_PAGE_MOTION_2: landingPageMotion2,
  /** 230 × 230, while an update loads. */
  DOWNLOAD_PROGRESS: downloadProgress,
};

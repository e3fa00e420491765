import pairloLogo from '../../assets/images/logotypes/pairloLogo.png';

/** Lettering that headers show as their title, 30 high. */
export const LOGOTYPES = {
  /** 96 × 31 */
  PAIRLO_LOGO: pairloLogo,
};

import pairloLogo from '../../assets/images/logotypes/pairloLogo.png';
import setting from '../../assets/images/logotypes/setting.png';

/** Lettering that headers show as their title, 30 high. */
export const LOGOTYPES = {
  /** 96 × 31 */
  PAIRLO_LOGO: pairloLogo,
  SETTING: setting,
};

import eggSelected from '#/assets/images/eggSelected.png';
import eggUnselected from '#/assets/images/eggUnselected.png';
import notice from '#/assets/images/notice.png';
import coupleSign from '#/assets/images/setting/coupleSign.png';
import dateRing from '#/assets/images/setting/dateRing.png';
import eggBox from '#/assets/images/setting/eggBox.png';
import firstAid from '#/assets/images/setting/firstAid.png';
import groupEnd from '#/assets/images/setting/groupEnd.png';
import groupStart from '#/assets/images/setting/groupStart.png';
import groupThread from '#/assets/images/setting/groupThread.png';
import heartAlone from '#/assets/images/setting/heartAlone.png';
import heartToHeart from '#/assets/images/setting/heartToHeart.png';
import nameTag from '#/assets/images/setting/nameTag.png';
import pairloBasic from '#/assets/images/setting/pairloBasic.png';
import threadLoose from '#/assets/images/setting/threadLoose.png';
import threadTied from '#/assets/images/setting/threadTied.png';
import threadTorn from '#/assets/images/setting/threadTorn.png';
import storage from '#/assets/images/storage.png';
import { IMAGES as SHARED } from './images';

/** The couple's tab, its settings and the lock. */
export const IMAGES = {
  ...SHARED,
  /** 92 × 92, sits on the sign of couples without gold */
  PAIRLO_BASIC: pairloBasic,
  /** 335 × 130, its plate begins at 14, 12 and is 105 high */
  COUPLE_SIGN: coupleSign,
  /** 90 × 90 */
  STORAGE: storage,
  /** 50 × 50 */
  NOTICE: notice,
  /** 24 × 40, the thread beside a heading */
  GROUP_START: groupStart,
  /** 24 × 50, beside each row */
  GROUP_THREAD: groupThread,
  /** 24 × 50, beside the last one */
  GROUP_END: groupEnd,
  /** 130 × 130 */
  EGG_SELECTED: eggSelected,
  /** 130 × 130 */
  EGG_UNSELECTED: eggUnselected,
  /** 290 × 78, around the chosen date */
  DATE_RING: dateRing,
  /** 230 × 24, connected */
  THREAD_TIED: threadTied,
  /** 230 × 24, the partner has left, or a code is too short */
  THREAD_TORN: threadTorn,
  /** 230 × 24, nobody has joined yet */
  THREAD_LOOSE: threadLoose,
  /** 335 × 96, a heart lies on its hole, at 16, 26 */
  NAME_TAG: nameTag,
  /** 24 × 114 */
  HEART_TO_HEART: heartToHeart,
  /** 24 × 114 */
  HEART_ALONE: heartAlone,
  /** 164 × 40, in front of the four eggs of the lock */
  EGG_BOX: eggBox,
  /** 327 × 148 */
  FIRST_AID: firstAid,
};

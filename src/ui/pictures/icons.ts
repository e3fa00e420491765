import icAd1 from '../../assets/icons/icAd1.png';
import icAlarm from '../../assets/icons/icAlarm.png';
import icAlarmNew from '../../assets/icons/icAlarmNew.png';
import icApple from '../../assets/icons/icApple.png';
import icBack from '../../assets/icons/icBack.png';
import icBookmark from '../../assets/icons/icBookmark.png';
import icBookmarkFilled from '../../assets/icons/icBookmarkFilled.png';
import icCheck from '../../assets/icons/icCheck.png';
import icClock from '../../assets/icons/icClock.png';
import icCloth from '../../assets/icons/icCloth.png';
import icClothNew from '../../assets/icons/icClothNew.png';
import icComment from '../../assets/icons/icComment.png';
import icDiary from '../../assets/icons/icDiary.png';
import icEdit from '../../assets/icons/icEdit.png';
import icFacebook from '../../assets/icons/icFacebook.png';
import icFacebookRounded from '../../assets/icons/icFacebookRounded.png';
import icGoogle from '../../assets/icons/icGoogle.png';
import icHeart from '../../assets/icons/icHeart.png';
import icHome from '../../assets/icons/icHome.png';
import icKakao from '../../assets/icons/icKakao.png';
import icKakaoRounded from '../../assets/icons/icKakaoRounded.png';
import icKinlog from '../../assets/icons/icKinlog.png';
import icLeave from '../../assets/icons/icLeave.png';
import icLetter from '../../assets/icons/icLetter.png';
import icLine from '../../assets/icons/icLine.png';
import icLineRounded from '../../assets/icons/icLineRounded.png';
import icList from '../../assets/icons/icList.png';
import icLock from '../../assets/icons/icLock.png';
import icMidPoint from '../../assets/icons/icMidPoint.png';
import icOurpage from '../../assets/icons/icOurpage.png';
import icPetSpace from '../../assets/icons/icPetSpace.png';
import icPetSpaceNew from '../../assets/icons/icPetSpaceNew.png';
import icTutorial from '../../assets/icons/icTutorial.png';

/** Square icons. Line icons are dark and can be tinted. */
export const ICONS = {
  AD1: icAd1,
  APPLE: icApple,
  BACK: icBack,
  BOOKMARK: icBookmark,
  BOOKMARK_FILLED: icBookmarkFilled,
  CHECK: icCheck,
  CLOCK: icClock,
  COMMENT: icComment,
  DIARY: icDiary,
  EDIT: icEdit,
  FACEBOOK: icFacebook,
  FACEBOOK_ROUNDED: icFacebookRounded,
  GOOGLE: icGoogle,
  HEART: icHeart,
  HOME: icHome,
  KAKAO: icKakao,
  KAKAO_ROUNDED: icKakaoRounded,
  KINLOG: icKinlog,
  LEAVE: icLeave,
  LETTER: icLetter,
  LINE: icLine,
  LINE_ROUNDED: icLineRounded,
  LIST: icList,
  LOCK: icLock,
  MID_POINT: icMidPoint,
  OUR_PAGE: icOurpage,
  TUTORIAL: icTutorial,
  ALARM: icAlarm,
  ALARM_NEW: icAlarmNew,
  PETSPACE: icPetSpace,
  PETSPACE_NEW: icPetSpaceNew,
  CLOTH: icCloth,
  CLOTH_NEW: icClothNew,
};

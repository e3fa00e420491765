import icAd1 from '#/assets/icons/icAd1.png';
import icAd2 from '#/assets/icons/icAd2.png';
import icAlarm from '#/assets/icons/icAlarm.png';
import icAlarmNew from '#/assets/icons/icAlarmNew.png';
import icApple from '#/assets/icons/icApple.png';
import icBack from '#/assets/icons/icBack.png';
import icBookmark from '#/assets/icons/icBookmark.png';
import icBookmarkFilled from '#/assets/icons/icBookmarkFilled.png';
import icCheck from '#/assets/icons/icCheck.png';
import icChevron from '#/assets/icons/icChevron.png';
import icClock from '#/assets/icons/icClock.png';
import icCloth from '#/assets/icons/icCloth.png';
import icClothNew from '#/assets/icons/icClothNew.png';
import icComment from '#/assets/icons/icComment.png';
import icDiary from '#/assets/icons/icDiary.png';
import icEdit from '#/assets/icons/icEdit.png';
import icFacebook from '#/assets/icons/icFacebook.png';
import icFacebookRounded from '#/assets/icons/icFacebookRounded.png';
import icGift from '#/assets/icons/icGift.png';
import icGoogle from '#/assets/icons/icGoogle.png';
import icHeart from '#/assets/icons/icHeart.png';
import icHeartLine from '#/assets/icons/icHeartLine.png';
import icHeartPink from '#/assets/icons/icHeartPink.png';
import icHome from '#/assets/icons/icHome.png';
import icInfo from '#/assets/icons/icInfo.png';
import icKakao from '#/assets/icons/icKakao.png';
import icKakaoRounded from '#/assets/icons/icKakaoRounded.png';
import icKinlog from '#/assets/icons/icKinlog.png';
import icKinlogCalendar from '#/assets/icons/icKinlogCalendar.png';
import icKok from '#/assets/icons/icKok.png';
import icLeave from '#/assets/icons/icLeave.png';
import icLetter from '#/assets/icons/icLetter.png';
import icLine from '#/assets/icons/icLine.png';
import icLineRounded from '#/assets/icons/icLineRounded.png';
import icList from '#/assets/icons/icList.png';
import icLock from '#/assets/icons/icLock.png';
import icLock2 from '#/assets/icons/icLock2.png';
import icMidPoint from '#/assets/icons/icMidPoint.png';
import icMore from '#/assets/icons/icMore.png';
import icNewGift from '#/assets/icons/icNewGift.png';
import icOurpage from '#/assets/icons/icOurpage.png';
import icPebble from '#/assets/icons/icPebble.png';
import icPetSpace from '#/assets/icons/icPetSpace.png';
import icPetSpaceNew from '#/assets/icons/icPetSpaceNew.png';
import icQuestionTicket from '#/assets/icons/icQuestionTicket.png';
import icReport from '#/assets/icons/icReport.png';
import icRuby from '#/assets/icons/icRuby.png';
import icSearch from '#/assets/icons/icSearch.png';
import icSetting from '#/assets/icons/icSetting.png';
import icShare from '#/assets/icons/icShare.png';
import icSwipe from '#/assets/icons/icSwipe.png';
import icThemeStory from '#/assets/icons/icThemeStory.png';
import icTimeline from '#/assets/icons/icTimeline.png';
import icTutorial from '#/assets/icons/icTutorial.png';

/** Square icons, 30 wide unless said otherwise. Line icons are dark and can be tinted. */
export const ICONS = {
  AD1: icAd1,
  AD2: icAd2,
  ALARM: icAlarm,
  ALARM_NEW: icAlarmNew,
  APPLE: icApple,
  BACK: icBack,
  BOOKMARK: icBookmark,
  BOOKMARK_FILLED: icBookmarkFilled,
  CHECK: icCheck,
  CHEVRON: icChevron,
  CLOCK: icClock,
  CLOTH: icCloth,
  CLOTH_NEW: icClothNew,
  COMMENT: icComment,
  DIARY: icDiary,
  EDIT: icEdit,
  FACEBOOK: icFacebook,
  FACEBOOK_ROUNDED: icFacebookRounded,
  GIFT: icGift,
  GOOGLE: icGoogle,
  HEART: icHeart,
  HEART_LINE: icHeartLine,
  /** 14 wide */
  HEART_PINK: icHeartPink,
  HOME: icHome,
  INFO: icInfo,
  KAKAO: icKakao,
  KAKAO_ROUNDED: icKakaoRounded,
  KINLOG: icKinlog,
  KINLOG_CALENDAR: icKinlogCalendar,
  /** 60 wide */
  KOK: icKok,
  LEAVE: icLeave,
  LETTER: icLetter,
  LINE: icLine,
  LINE_ROUNDED: icLineRounded,
  LIST: icList,
  LOCK: icLock,
  /** 50 wide */
  LOCK2: icLock2,
  /** 10 wide */
  MID_POINT: icMidPoint,
  MORE: icMore,
  NEW_GIFT: icNewGift,
  OUR_PAGE: icOurpage,
  PEBBLE: icPebble,
  PETSPACE: icPetSpace,
  PETSPACE_NEW: icPetSpaceNew,
  /** 60 wide */
  QUESTION_TICKET: icQuestionTicket,
  /** 60 wide */
  REPORT: icReport,
  RUBY: icRuby,
  SEARCH: icSearch,
  SETTING: icSetting,
  SHARE: icShare,
  SWIPE: icSwipe,
  THEME_STORY: icThemeStory,
  TIMELINE: icTimeline,
  TUTORIAL: icTutorial,
};

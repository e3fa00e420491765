import icAlarmDisabled from '#/assets/icons/icAlarmDisabled.png';
import appError from '#/assets/images/appError.png';
import backgroundImg from '#/assets/images/backgroundImg.png';
import backgroundImgAndroid from '#/assets/images/backgroundImgAndroid.png';
import backgroundMemo from '#/assets/images/backgroundMemo.png';
import backgroundTextBox from '#/assets/images/backgroundTextBox.png';
import backgroundTextBoxInteract from '#/assets/images/backgroundTextBoxInteract.png';
import bannerBackgroundWhite from '#/assets/images/bannerBackgroundWhite.png';
import blurImage from '#/assets/images/blurImage.png';
import button from '#/assets/images/button.png';
import buttonOutlinedLarge from '#/assets/images/buttonOutlinedLarge.png';
import buttonOutlinedMedium from '#/assets/images/buttonOutlinedMedium.png';
import calendarHomeExhibit from '#/assets/images/calendarHomeExhibit.png';
import changePetName from '#/assets/images/changePetName.png';
import check from '#/assets/images/check.png';
import circleOutlined from '#/assets/images/circleOutlined.png';
import carpet from '#/assets/images/defaultObjets/carpet.png';
import floor from '#/assets/images/defaultObjets/floor.png';
import leftBackBig from '#/assets/images/defaultObjets/leftBackBig.png';
import leftBackSmall from '#/assets/images/defaultObjets/leftBackSmall.png';
import leftFrontSmall from '#/assets/images/defaultObjets/leftFrontSmall.png';
import leftWall from '#/assets/images/defaultObjets/leftWall.png';
import rightBackBig from '#/assets/images/defaultObjets/rightBackBig.png';
import rightBackSmall from '#/assets/images/defaultObjets/rightBackSmall.png';
import rightFrontSmall from '#/assets/images/defaultObjets/rightFrontSmall.png';
import rightWall from '#/assets/images/defaultObjets/rightWall.png';
import special from '#/assets/images/defaultObjets/special.png';
import wallPaper from '#/assets/images/defaultObjets/wallPaper.png';
import diary from '#/assets/images/diary/diary.png';
import diaryHomeFrame from '#/assets/images/diary/diaryHomeFrame.png';
import divider from '#/assets/images/divider.png';
import eggEmptyPassword from '#/assets/images/eggEmptyPassword.png';
import eggFilledPassword from '#/assets/images/eggFilledPassword.png';
import emptyBookmark from '#/assets/images/emptyBookmark.png';
import gdprRequest from '#/assets/images/gdpr/gdprRequest.png';
import goldenEgg from '#/assets/images/goldenEgg.png';
import indicatorFinger from '#/assets/images/indicatorFinger.png';
import inputLine from '#/assets/images/inputLine.png';
import labelGold from '#/assets/images/labelGold.png';
import labelNew from '#/assets/images/labelNew.png';
import labelUnique from '#/assets/images/labelUnique.png';
import languageBubble from '#/assets/images/languageBubble.png';
import marketingExample from '#/assets/images/marketing/marketingExample.png';
import memo from '#/assets/images/memo.png';
import memoHomeExhibit from '#/assets/images/memoHomeExhibit.png';
import memoNone from '#/assets/images/memoNone.png';
import memoTape from '#/assets/images/memoTape.png';
import noComment from '#/assets/images/noComment.png';
import noHistory from '#/assets/images/noHistory.png';
import gift from '#/assets/images/operationEventItem/gift.png';
import pairloGold from '#/assets/images/pairloGold.png';
import hourRing from '#/assets/images/pairlotime/hourRing.png';
import looseEdge from '#/assets/images/pairlotime/looseEdge.png';
import pairloTime from '#/assets/images/pairlotime/pairloTime.png';
import soldOut from '#/assets/images/pairlotime/soldOut.png';
import timePatch from '#/assets/images/pairlotime/timePatch.png';
import pebble from '#/assets/images/pebble.png';
import pebbleAdd from '#/assets/images/pebbleAdd.png';
import pebbleReward from '#/assets/images/pebbleReward.png';
import petSkinTutorialIcon from '#/assets/images/petSkinTutorialIcon.png';
import pobby from '#/assets/images/pobby.png';
import pobby500 from '#/assets/images/pobby500.png';
import pobbyNotification from '#/assets/images/pobbyNotification.png';
import progressIndicator from '#/assets/images/progressIndicator.png';
import rewardAdDouble from '#/assets/images/rewardAdDouble.png';
import ruby from '#/assets/images/ruby.png';
import rubyAdd from '#/assets/images/rubyAdd.png';
import shop from '#/assets/images/shop.png';
import emotionBasic0 from '#/assets/images/sprites/emotion/emotionBasic0.png';
import emotionNoItem from '#/assets/images/sprites/emotion/emotionNoItem.png';
import star from '#/assets/images/star.png';
import storeReview from '#/assets/images/storeReview.png';
import waitingFrame from '#/assets/images/waitingFrame.png';
import writingLine from '#/assets/images/writingLine.png';

/** Pictures, with the size at which they were drawn. */
export const IMAGES = {
  /** Tile for everywhere but Android. */
  BACKGROUND: backgroundImg,
  /** Covers the screen. */
  BACKGROUND_ANDROID: backgroundImgAndroid,
  /** 270 × 50, tinted, stretched. */
  BUTTON: button,
  /** 270 × 50, tinted, stretched. */
  BUTTON_OUTLINED_LARGE: buttonOutlinedLarge,
  /** 160 × 50, tinted, stretched. */
  BUTTON_OUTLINED_MEDIUM: buttonOutlinedMedium,
  /** 230 × 6, under a single input; tinted. */
  INPUT_LINE: inputLine,
  /** 335 × 23, one line to write on; the next one lies right below. */
  WRITING_LINE: writingLine,
  /** 335 × 3, between rows. */
  DIVIDER: divider,
  /** 359 × 88, around what waits for the user. */
  WAITING_FRAME: waitingFrame,
  /** 190 × 64, holds the name of a language in its upper 50. */
  LANGUAGE_BUBBLE: languageBubble,
  /** 375 × 100, the partner’s page seen from behind; free in its middle 200. */
  BLUR_IMAGE: blurImage,
  /** 34 × 34 */
  PROGRESS_INDICATOR: progressIndicator,
  /** 86 × 40 */
  REWARD_AD_DOUBLE: rewardAdDouble,
  /** 32 × 32 */
  LABEL_GOLD: labelGold,
  PEBBLE: pebble,
  PEBBLE_ADD: pebbleAdd,
  RUBY: ruby,
  RUBY_ADD: rubyAdd,
  /** 24 × 24 */
  POBBY: pobby,
  /** 24 × 24, faded. */
  POBBY_500: pobby500,
  /** 52 × 52, points to its upper left. */
  INDICATOR_FINGER: indicatorFinger,
  /** 220 × 220 */
  APP_ERROR: appError,
  /** Pobby before an emotion is chosen. */
  EMOTION_BASIC: emotionBasic0,
  /** 375 × 117, covers the sheet on the floor; tinted. */
  BACKGROUND_TEXT_BOX: backgroundTextBox,
  /** 375 × 125, the same sheet while the pet speaks. */
  BACKGROUND_TEXT_BOX_INTERACT: backgroundTextBoxInteract,
  /** 50 × 50 */
  MEMO_HOME_EXHIBIT: memoHomeExhibit,
  /** 300 × 351, the paper that memos are written on. */
  BACKGROUND_MEMO: backgroundMemo,
  /** 85 × 85, a strip across its middle. */
  MEMO_TAPE: memoTape,
  /** 50 × 50 */
  CALENDAR_HOME_EXHIBIT: calendarHomeExhibit,
  /** 56 × 18 */
  SOLD_OUT: soldOut,
  /** 62 × 62, around the chosen hour. */
  HOUR_RING: hourRing,
  /** 355 × 150 */
  MARKETING_EXAMPLE: marketingExample,
  /** 55 × 55 */
  PET_SKIN_TUTORIAL_ICON: petSkinTutorialIcon,
  /** 150 × 150 */
  ALARM_DISABLED: icAlarmDisabled,
  /** 280 × 150, behind the chosen time. */
  TIME_PATCH: timePatch,
  /** 375 × 10, upper edge of a strip of paper; turned over, its lower one. */
  LOOSE_EDGE: looseEdge,
  /** 295 × 80 */
  BANNER_BACKGROUND_WHITE: bannerBackgroundWhite,
  /** 70 × 70, tinted, around a digit of the lock pad. */
  CIRCLE_OUTLINED: circleOutlined,
  /** 50 × 50 */
  DIARY_HOME_FRAME: diaryHomeFrame,
  /** 25 × 25 */
  EGG_EMPTY_PASSWORD: eggEmptyPassword,
  /** 25 × 25 */
  EGG_FILLED_PASSWORD: eggFilledPassword,
  /** 120 × 120 */
  EMPTY_BOOKMARK: emptyBookmark,
  /** 120 × 120 */
  EMOTION_NO_ITEM: emotionNoItem,
  /** 120 × 120 */
  MEMO_NONE: memoNone,
  /** 120 × 120 */
  NO_COMMENT: noComment,
  /** 180 × 180 */
  NO_HISTORY: noHistory,
  /** 50 × 50 */
  PEBBLE_REWARD: pebbleReward,
  /** 170 × 170 */
  GDPR_REQUEST: gdprRequest,
  /** 66 × 50 */
  POBBY_NOTIFICATION: pobbyNotification,
  /** 340 × 222 */
  STORE_REVIEW: storeReview,
  /** 55 × 55, chosen or worn now */
  CHECK: check,
  /** 51 × 30 */
  LABEL_NEW: labelNew,
  /** 71 × 30 */
  LABEL_UNIQUE: labelUnique,
  /** 70 × 70 */
  SHOP: shop,
  /** 24 × 24 */
  STAR: star,
  /** 90 × 90 */
  MEMO: memo,
  /** 90 × 90 */
  BUY_MEMO: memo,
  /** 90 × 90 */
  DIARY: diary,
  /** 90 × 90 */
  CHANGE_PET_NAME: changePetName,
  /** 90 × 90 */
  GOLDEN_EGG: goldenEgg,
  /** 160 × 160 */
  PAIRLO_GOLD: pairloGold,
  /** 24 × 24, can be tinted */
  PAIRLO_TIME: pairloTime,
  /** 115 × 105 */
  GIFT: gift,
};

/** What stands at a position of the room without an objet. The floor is 375 × 500, the others at most 90 wide. */
export const OBJET_DEFAULT_IMAGES = {
  CARPET: carpet,
  FLOOR: floor,
  LEFT_BACK_BIG: leftBackBig,
  LEFT_BACK_SMALL: leftBackSmall,
  LEFT_FRONT_SMALL: leftFrontSmall,
  LEFT_WALL: leftWall,
  RIGHT_BACK_BIG: rightBackBig,
  RIGHT_BACK_SMALL: rightBackSmall,
  RIGHT_FRONT_SMALL: rightFrontSmall,
  RIGHT_WALL: rightWall,
  SPECIAL: special,
  WALL_PAPER: wallPaper,
};

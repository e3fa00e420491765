import handleBar from '#/assets/images/kinlog/handleBar.png';
import kinlogDiaryInput from '#/assets/images/kinlog/kinlogDiaryInput.png';
import kinlogTodayButton from '#/assets/images/kinlog/kinlogTodayButton.png';
import kinlogTutorial1_en from '#/assets/images/kinlog/kinlogTutorial1_en.png';
import kinlogTutorial1_ja from '#/assets/images/kinlog/kinlogTutorial1_ja.png';
import kinlogTutorial1_ko from '#/assets/images/kinlog/kinlogTutorial1_ko.png';
import kinlogTutorial1_tw from '#/assets/images/kinlog/kinlogTutorial1_tw.png';
import kinlogTutorial2_ko from '#/assets/images/kinlog/kinlogTutorial2_ko.png';
import kinlogTutorialMain from '#/assets/images/kinlog/kinlogTutorialMain.png';
import kinlogTutorialStart from '#/assets/images/kinlog/kinlogTutorialStart.png';
import photoCardLeft from '#/assets/images/kinlog/photoCardLeft.png';
import photoCardRight from '#/assets/images/kinlog/photoCardRight.png';
import photoMasking from '#/assets/images/kinlog/photoMasking.png';
import scheduleListLineBox from '#/assets/images/kinlog/scheduleListLineBox.png';
import timeLine from '#/assets/images/kinlog/timeLine.png';
import { IMAGES as SHARED } from './images';

/** The shared calendar and diary. */
export const IMAGES = {
  ...SHARED,
  /** 351 × 15 */
  SCHEDULE_LIST_LINE_BOX: scheduleListLineBox,
  /** 3 × 60 */
  TIME_LINE: timeLine,
  /** 133 × 133 */
  PHOTO_CARD_LEFT: photoCardLeft,
  /** 133 × 133 */
  PHOTO_CARD_RIGHT: photoCardRight,
  /** 64 × 10 */
  HANDLE_BAR: handleBar,
  /** 133 × 133 */
  PHOTO_MASKING: photoMasking,
  /** 275 × 275 */
  KINLOG_TUTORIAL_START: kinlogTutorialStart,
  /** 340 × 420 */
  KINLOG_TUTORIAL_1_KO: kinlogTutorial1_ko,
  /** 340 × 420 */
  KINLOG_TUTORIAL_1_EN: kinlogTutorial1_en,
  /** 340 × 420 */
  KINLOG_TUTORIAL_1_JA: kinlogTutorial1_ja,
  /** 340 × 420 */
  KINLOG_TUTORIAL_1_TW: kinlogTutorial1_tw,
  /** 340 × 420, for all languages */
  KINLOG_TUTORIAL_2: kinlogTutorial2_ko,
  /** 275 × 263 */
  KINLOG_TUTORIAL_MAIN: kinlogTutorialMain,
  /** 99 × 37 */
  KINLOG_TODAY_BUTTON: kinlogTodayButton,
  /** 55 × 48 */
  KINLOG_DIARY_INPUT: kinlogDiaryInput,
};

/*
 * Gathers the calendar's pictures under the names and orders by which they are looked up: plain
 * images by key, months and weekdays by place, and moving ones as sprite sheets built once when
 * the module loads. Places count from 0, so January is 0 and December 11, and Sunday is 0 and
 * Saturday 6, just as `getMonth` and `getDay` of a `Date` count them. The order of these lists is
 * therefore part of their meaning, and an entry put in between would shift those after it.
 */
import type { ImageSourcePropType } from 'react-native';
import addScheduleButton from '#/assets/images/calendar/AddScheduleButton.png';
import basicLineMonth from '#/assets/images/calendar/basicLineMonth.png';
import basicLineWeek from '#/assets/images/calendar/basicLineWeek.png';
import basicSeal01 from '#/assets/images/calendar/basicSeal01.png';
import basicSeal02 from '#/assets/images/calendar/basicSeal02.png';
import basicSeal03 from '#/assets/images/calendar/basicSeal03.png';
import basicSeal04 from '#/assets/images/calendar/basicSeal04.png';
import basicSeal05 from '#/assets/images/calendar/basicSeal05.png';
import basicSeal06 from '#/assets/images/calendar/basicSeal06.png';
import basicSeal07 from '#/assets/images/calendar/basicSeal07.png';
import basicSeal08 from '#/assets/images/calendar/basicSeal08.png';
import basicSeal09 from '#/assets/images/calendar/basicSeal09.png';
import basicSeal10 from '#/assets/images/calendar/basicSeal10.png';
import basicSeal11 from '#/assets/images/calendar/basicSeal11.png';
import basicSeal12 from '#/assets/images/calendar/basicSeal12.png';
import basicSeal13 from '#/assets/images/calendar/basicSeal13.png';
import basicSeal14 from '#/assets/images/calendar/basicSeal14.png';
import basicSeal15 from '#/assets/images/calendar/basicSeal15.png';
import basicSeal16 from '#/assets/images/calendar/basicSeal16.png';
import basicSeal17 from '#/assets/images/calendar/basicSeal17.png';
import basicSeal18 from '#/assets/images/calendar/basicSeal18.png';
import basicSeal19 from '#/assets/images/calendar/basicSeal19.png';
import basicSeal20 from '#/assets/images/calendar/basicSeal20.png';
import basicSeal21 from '#/assets/images/calendar/basicSeal21.png';
import basicSeal22 from '#/assets/images/calendar/basicSeal22.png';
import basicSeal23 from '#/assets/images/calendar/basicSeal23.png';
import basicSeal24 from '#/assets/images/calendar/basicSeal24.png';
import deleteScheduleSprite from '#/assets/images/calendar/DeleteScheduleSprite.png';
import daySelected from '#/assets/images/calendar/daySelected.png';
import emptyScheduleImg from '#/assets/images/calendar/emptyScheduleImg.png';
import icMeatballs from '#/assets/images/calendar/icMeatballs.png';
import icNew from '#/assets/images/calendar/icNew.png';
import icPin from '#/assets/images/calendar/icPin.png';
import month01 from '#/assets/images/calendar/month01.png';
import month02 from '#/assets/images/calendar/month02.png';
import month03 from '#/assets/images/calendar/month03.png';
import month04 from '#/assets/images/calendar/month04.png';
import month05 from '#/assets/images/calendar/month05.png';
import month06 from '#/assets/images/calendar/month06.png';
import month07 from '#/assets/images/calendar/month07.png';
import month08 from '#/assets/images/calendar/month08.png';
import month09 from '#/assets/images/calendar/month09.png';
import month10 from '#/assets/images/calendar/month10.png';
import month11 from '#/assets/images/calendar/month11.png';
import month12 from '#/assets/images/calendar/month12.png';
import newLabel from '#/assets/images/calendar/newLabel.png';
import roundScheduleIcon from '#/assets/images/calendar/roundScheduleIcon.png';
import setScheduleSprite from '#/assets/images/calendar/SetScheduleSprite.png';
import scheduleFulfilled from '#/assets/images/calendar/scheduleFulfilled.png';
import scheduleListLineBox from '#/assets/images/calendar/scheduleListLineBox.png';
import todayButton from '#/assets/images/calendar/todayButton.png';
import weekday_fri from '#/assets/images/calendar/weekday_fri.png';
import weekday_mon from '#/assets/images/calendar/weekday_mon.png';
import weekday_sat from '#/assets/images/calendar/weekday_sat.png';
import weekday_sun from '#/assets/images/calendar/weekday_sun.png';
import weekday_thu from '#/assets/images/calendar/weekday_thu.png';
import weekday_tue from '#/assets/images/calendar/weekday_tue.png';
import weekday_wed from '#/assets/images/calendar/weekday_wed.png';
import kinlogAnniversaryAnnualEventSeal from '#/assets/images/sprites/kinlog/kinlogAnniversaryAnnualEventSeal.png';
import kinlogAnniversaryBirthdaySeal from '#/assets/images/sprites/kinlog/kinlogAnniversaryBirthdaySeal.png';
import kinlogAnniversaryCoupleStartSeal from '#/assets/images/sprites/kinlog/kinlogAnniversaryCoupleStartSeal.png';
import kinlogAnniversaryHundredSeal from '#/assets/images/sprites/kinlog/kinlogAnniversaryHundredSeal.png';
import kinlogAnniversaryStartPairloSeal from '#/assets/images/sprites/kinlog/kinlogAnniversaryStartPairloSeal.png';
import { sheet, upTo } from './sheet';
import { SPRITE_CALENDAR_IMAGES as SHARED_SPRITES } from './sprites';

/**
 * The sizes stand in the comments alone; no entry carries its size as a separate value, so a
 * picture exchanged for one of another shape needs its comment changed along with it. Both line
 * backgrounds are 375 wide and differ in height, 110 for one week and 435 for the month, so one
 * can't stand in for the other without being stretched or cut.
 */
export const CALENDAR_IMAGES = {
  /** 375 × 110, behind the one-row week */
  BASIC_LINE_WEEK: basicLineWeek,
  /** 375 × 435, behind the month */
  BASIC_LINE_MONTH: basicLineMonth,
  /** 28 × 28, tinted */
  DAY_SELECTED: daySelected,
  /** 45 × 45, on a day that takes no more */
  SCHEDULE_FULFILLED: scheduleFulfilled,
  /** 80 × 80 */
  ADD_SCHEDULE_BUTTON: addScheduleButton,
  /** 30 × 30 */
  NEW_LABEL: newLabel,
  /** 50 × 50 */
  ROUND_SCHEDULE: roundScheduleIcon,
  /** 351 × 15 */
  SCHEDULE_LIST_LINE_BOX: scheduleListLineBox,
  /** 170 × 113 */
  EMPTY_SCHEDULE: emptyScheduleImg,
  /** 99 × 37 */
  TODAY_BUTTON: todayButton,
};

/**
 * Small signs, kept apart from the larger pictures above. `NEW` is the one of 8 × 8, not to be
 * confused with `NEW_LABEL` of 30 × 30 in `CALENDAR_IMAGES`.
 */
export const CALENDAR_ICONS = {
  /** 8 × 8 */
  NEW: icNew,
  /** 10 × 4 */
  MEAT_BALLS: icMeatballs,
  /** 24 × 24 */
  PIN: icPin,
};

/** The title of each month, 375 × 110. */
export const CALENDAR_MONTH_IMAGE = [
  month01,
  month02,
  month03,
  month04,
  month05,
  month06,
  month07,
  month08,
  month09,
  month10,
  month11,
  month12,
];

/** From Sunday on, 53 × 26. */
export const CALENDAR_WEEK_IMAGE = [
  weekday_sun,
  weekday_mon,
  weekday_tue,
  weekday_wed,
  weekday_thu,
  weekday_fri,
  weekday_sat,
];

/**
 * Every run made here shares one picture of 15 columns at 5 frames a second, and differs only in
 * the columns it plays. Whatever its parameter is called, the run is stored as `basic`, while the
 * seals below store theirs as `uniq`; a reader has to ask for the right name.
 */
const stepSheet = (uniq: number[]) => sheet(setScheduleSprite, 15, 5, { basic: uniq });

/**
 * The shared sprites are spread first, so a key below wins over a shared one of the same name;
 * spread last, they would win instead. The three steps split the 15 columns without overlap: 0 to
 * 4, 5 to 9 and 10 to 14. Five frames at 5 a second take one second for each step. `DELETE` has a
 * picture of its own with 6 columns.
 */
export const SPRITE_CALENDAR_IMAGES = {
  ...SHARED_SPRITES,
  /** What the pencil draws while a schedule is written, 240 × 150. */
  DEFAULT: stepSheet(upTo(15)),
  STEP_01: stepSheet([0, 1, 2, 3, 4]),
  STEP_02: stepSheet([5, 6, 7, 8, 9]),
  STEP_03: stepSheet([10, 11, 12, 13, 14]),
  DELETE: sheet(deleteScheduleSprite, 6, 5, { basic: upTo(6) }),
};

/**
 * Each seal has three columns, played as `uniq`. At the usual 5 frames a second a round takes 0.6
 * seconds; the anniversary seals pass 3 and take a full second. In the table below both theme and
 * place count from 0, so theme 1, place 0 is `basicSeal13`, and theme 2, place 4 is the hundred
 * seal. New seals belong at the end of their list, because moving one would give an already stored
 * place another picture.
 */
const seal = (source: ImageSourcePropType, fps = 5) => sheet(source, 3, fps, { uniq: upTo(3) });

/** By theme and place in it, as the server names them: two packs to choose from, and the seals of anniversaries. */
export const SEALS_SPRITE_IMAGE = {
  0: [
    seal(basicSeal01),
    seal(basicSeal02),
    seal(basicSeal03),
    seal(basicSeal04),
    seal(basicSeal05),
    seal(basicSeal06),
    seal(basicSeal07),
    seal(basicSeal08),
    seal(basicSeal09),
    seal(basicSeal10),
    seal(basicSeal11),
    seal(basicSeal12),
  ],
  1: [
    seal(basicSeal13),
    seal(basicSeal14),
    seal(basicSeal15),
    seal(basicSeal16),
    seal(basicSeal17),
    seal(basicSeal18),
    seal(basicSeal19),
    seal(basicSeal20),
    seal(basicSeal21),
    seal(basicSeal22),
    seal(basicSeal23),
    seal(basicSeal24),
  ],
  2: [
    seal(kinlogAnniversaryAnnualEventSeal, 3),
    seal(kinlogAnniversaryBirthdaySeal, 3),
    seal(kinlogAnniversaryCoupleStartSeal, 3),
    seal(kinlogAnniversaryStartPairloSeal, 3),
    seal(kinlogAnniversaryHundredSeal, 3),
  ],
};

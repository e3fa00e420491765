/*
 * Turns the imported pictures into animations that are ready to draw, grouped by where they
 * appear. Each sheet call joins an image, two numbers and one named list of frame steps; upTo
 * supplies the list for a plain run, and a list is written out where the run turns back. The calls
 * run once, when the module loads, so callers share the same objects from one render to the next.
 * Emotions come twice, moving and still, under the same keys. Emotion sheets name their list uniq
 * and the others basic, so code that asks by name can't swap one kind for the other.
 */
import stillAngry from '#/assets/images/emotion/emotionAngry0.png';
import stillDevil from '#/assets/images/emotion/emotionDevil0.png';
import stillDisgust from '#/assets/images/emotion/emotionDisgust0.png';
import stillFresh from '#/assets/images/emotion/emotionFresh0.png';
import stillJoke from '#/assets/images/emotion/emotionJoke0.png';
import stillKiss from '#/assets/images/emotion/emotionKiss0.png';
import stillQuestion from '#/assets/images/emotion/emotionQuestion0.png';
import stillSad from '#/assets/images/emotion/emotionSad0.png';
import stillShame from '#/assets/images/emotion/emotionShame0.png';
import stillSigh from '#/assets/images/emotion/emotionSigh0.png';
import stillSulk from '#/assets/images/emotion/emotionSulk0.png';
import stillWink from '#/assets/images/emotion/emotionWink0.png';
import calendarExhibition from '#/assets/images/sprites/calendar/CalendarExhibitionBoxSprite.png';
import codeSharePet from '#/assets/images/sprites/codeSharePet.png';
import coupleConnect from '#/assets/images/sprites/coupleConnect.png';
import coupleDisconnect from '#/assets/images/sprites/coupleDisconnect.png';
import emotionAngry from '#/assets/images/sprites/emotion/emotionAngry.png';
import emotionBackground1 from '#/assets/images/sprites/emotion/emotionBackground1.png';
import emotionDevil from '#/assets/images/sprites/emotion/emotionDevil.png';
import emotionDisgust from '#/assets/images/sprites/emotion/emotionDisgust.png';
import emotionFresh from '#/assets/images/sprites/emotion/emotionFresh.png';
import emotionJoke from '#/assets/images/sprites/emotion/emotionJoke.png';
import emotionKiss from '#/assets/images/sprites/emotion/emotionKiss.png';
import emotionQuestion from '#/assets/images/sprites/emotion/emotionQuestion.png';
import emotionSad from '#/assets/images/sprites/emotion/emotionSad.png';
import emotionShame from '#/assets/images/sprites/emotion/emotionShame.png';
import emotionSigh from '#/assets/images/sprites/emotion/emotionSigh.png';
import emotionSulk from '#/assets/images/sprites/emotion/emotionSulk.png';
import emotionWink from '#/assets/images/sprites/emotion/emotionWink.png';
import explodingEffect from '#/assets/images/sprites/explodingEffect.png';
import fingerIndicator from '#/assets/images/sprites/fingerIndicator.png';
import homeAttendable from '#/assets/images/sprites/homeAttendable.png';
import battery from '#/assets/images/sprites/homeStatus/battery.png';
import letter from '#/assets/images/sprites/homeStatus/letter.png';
import pebble from '#/assets/images/sprites/homeStatus/pebble.png';
import question from '#/assets/images/sprites/homeStatus/question.png';
import kinlogPhotoLoading from '#/assets/images/sprites/kinlog/kinlogPhotoLoading.png';
import loadingDiary from '#/assets/images/sprites/loadingDiary.png';
import loadingIndicator1 from '#/assets/images/sprites/loadingIndicator1.png';
import memoTape from '#/assets/images/sprites/memoTape.png';
import pairloTimeMessage from '#/assets/images/sprites/pairloTime/pairloTImeMessage.png';
import petEvolutionEnable from '#/assets/images/sprites/petEvolutionEnable.png';
import petInteractionDefault from '#/assets/images/sprites/petInteractionDefault.png';
import petLevelUpEffect from '#/assets/images/sprites/petLevelUpEffect.png';
import spoon from '#/assets/images/sprites/petMeal/spoon.png';
import spoonAd from '#/assets/images/sprites/petMeal/spoonAd.png';
import spoonNew from '#/assets/images/sprites/petMeal/spoonNew.png';
import petNameSet1 from '#/assets/images/sprites/petNameSet1.png';
import petNameSet2 from '#/assets/images/sprites/petNameSet2.png';
import { sheet, upTo } from './sheet';

/**
 * The list of indicator1 goes up and comes back: 0, 1, 2, 3, 2, 1. Neither end is written twice,
 * because in a loop the closing 1 is followed by the opening 0; another 0 at the end would hold
 * that picture for two steps. Four pictures thus give six steps. Keep the indexes in such a list
 * below the sheet's second argument, here 4, as all the written-out lists do.
 */
export const LOADING_SPRITES = {
  indicator1: sheet(loadingIndicator1, 4, 6, { basic: [0, 1, 2, 3, 2, 1] }),
  /** The pet writes. */
  diary: sheet(loadingDiary, 5, 3, { basic: upTo(5) }),
};

/**
 * No entry says whether its animation loops: those marked as playing once are built just like the
 * others, so the code that plays them has to stop them. When a picture here gains a frame, change
 * the second argument and the list together, for instance 5 and upTo(5) to 6 and upTo(6), or the
 * new frame is never shown. The keys are part of the inferred type, so the type check finds the
 * users of a key that is renamed or removed.
 */
export const SPRITE_IMAGES = {
  COUPLE_CONNECT: sheet(coupleConnect, 6, 6, { basic: upTo(6) }),
  /** 6 wide to 5 high. */
  COUPLE_DISCONNECT: sheet(coupleDisconnect, 3, 6, { basic: [0, 1, 2, 1] }),
  DAILY_ATTENDANCE: sheet(homeAttendable, 3, 6, { basic: [0, 1, 2, 1] }),
  /** 375 wide, stands on the same ground as the pet. */
  PET_EVOLUTION_ENABLE: sheet(petEvolutionEnable, 5, 6, { basic: upTo(5) }),
  PET_LEVEL_UP_EFFECT: sheet(petLevelUpEffect, 5, 6, { basic: upTo(5) }),
  /** Plays once. */
  EXPLODING_EFFECT: sheet(explodingEffect, 5, 6, { basic: upTo(5) }),
  /** Points down to its left. */
  FINGER_INDICATOR: sheet(fingerIndicator, 3, 6, { basic: [0, 1, 2, 1] }),
  /** Sticks a memo down, once. */
  MEMO_TAPE: sheet(memoTape, 5, 5, { basic: upTo(5) }),
  /** Hearts that rise from any pet. */
  PET_INTERACTION_DEFAULT: sheet(petInteractionDefault, 6, 7, { basic: upTo(6) }),
  /** Pobby's registry of births: before the name, and with it. */
  PET_NAME_SET1: sheet(petNameSet1, 3, 4, { basic: [0, 1, 2, 1] }),
  PET_NAME_SET2: sheet(petNameSet2, 3, 4, { basic: upTo(3) }),
  KINLOG_PHOTO_LOADING: sheet(kinlogPhotoLoading, 6, 6, { basic: upTo(6) }),
};

/** The bubble above the pet. */
export const HOME_STATUS_SPRITES = {
  QUESTION: sheet(question, 5, 4, { basic: [0, 1, 2, 3, 4, 3, 2, 1] }),
  BATTERY: sheet(battery, 6, 4, { basic: [0, 1, 2, 3, 4, 5, 4, 3, 2, 1] }),
  LETTER: sheet(letter, 3, 3, { basic: [0, 1, 2, 1] }),
  PEBBLE: sheet(pebble, 3, 5, { basic: [0, 1, 2, 1] }),
};

/**
 * A table even for its single entry, so that it is read by key like the others. MESSAGE takes its
 * list from upTo, not the written-out 0, 1, 2, 1 of the calendar sheet below.
 */
export const SPRITE_PAIRLO_TIME_IMAGES = {
  MESSAGE: sheet(pairloTimeMessage, 3, 4, { basic: upTo(3) }),
};

/**
 * Three pictures make four steps: after 2 the list goes back through 1, and a loop then starts at
 * 0 again, so the movement swings and doesn't jump from 2 to 0.
 */
export const SPRITE_CALENDAR_IMAGES = {
  /** On the room's wall, on a day with plans. */
  CAL_EXHIBITION: sheet(calendarExhibition, 3, 3, { basic: [0, 1, 2, 1] }),
};

/** Starts the pet's meal. */
export const SPRITE_PET_MEAL_IMAGES = {
  SPOON_NEW: sheet(spoonNew, 4, 4, { basic: upTo(4) }),
  SPOON: sheet(spoon, 4, 4, { basic: upTo(4) }),
  SPOON_AD: sheet(spoonAd, 4, 4, { basic: upTo(4) }),
};

/** Nobody to share the egg with yet. */
export const HOME_NEED_CONNECT_SPRITE = sheet(codeSharePet, 4, 4, { basic: [0, 1, 2, 3, 2, 1] });

/**
 * The keys match those of IMAGE_EMOTION_BASIC, so one emotion key finds both the moving and the
 * still picture; add or rename an emotion in both. A list that goes there and back has two steps
 * fewer than twice its pictures, since the first and the last show once: JOKE has 8 pictures and 2
 * × 8 - 2 = 14 steps, SULK has 6 pictures and 10 steps.
 */
export const SPRITE_EMOTION_BASIC = {
  KISS: sheet(emotionKiss, 5, 5, { uniq: [0, 1, 2, 3, 4, 3, 2, 1] }),
  WINK: sheet(emotionWink, 7, 6, { uniq: upTo(6) }),
  QUESTION: sheet(emotionQuestion, 4, 4, { uniq: upTo(4) }),
  SAD: sheet(emotionSad, 3, 5, { uniq: upTo(3) }),
  SIGH: sheet(emotionSigh, 6, 6, { uniq: upTo(6) }),
  DEVIL: sheet(emotionDevil, 4, 7, { uniq: upTo(4) }),
  JOKE: sheet(emotionJoke, 8, 7, { uniq: [0, 1, 2, 3, 4, 5, 6, 7, 6, 5, 4, 3, 2, 1] }),
  FRESH: sheet(emotionFresh, 6, 6, { uniq: upTo(6) }),
  SHAME: sheet(emotionShame, 6, 5, { uniq: upTo(6) }),
  DISGUST: sheet(emotionDisgust, 7, 9, { uniq: upTo(7) }),
  SULK: sheet(emotionSulk, 6, 7, { uniq: [0, 1, 2, 3, 4, 5, 4, 3, 2, 1] }),
  ANGRY: sheet(emotionAngry, 6, 12, { uniq: [0, 1, 2, 3, 4, 5, 4, 3, 2, 1] }),
};
/** Behind an emotion. */
export const SPRITE_EMOTION_BACKGROUND = sheet(emotionBackground1, 5, 5, { uniq: upTo(5) });

/** The still picture of each answer emotion, 67 × 67. */
export const IMAGE_EMOTION_BASIC = {
  KISS: stillKiss,
  WINK: stillWink,
  QUESTION: stillQuestion,
  SAD: stillSad,
  SIGH: stillSigh,
  DEVIL: stillDevil,
  JOKE: stillJoke,
  FRESH: stillFresh,
  SHAME: stillShame,
  DISGUST: stillDisgust,
  SULK: stillSulk,
  ANGRY: stillAngry,
};

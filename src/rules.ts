/**
 * What app and server must agree on, and what the couple can buy or earn: change a number here, and both keep it.
 * Nothing is imported, so that everybody can read it.
 */

// ---------------------------------------------------------------- prices, in pebbles

export const MEMO_PRICE = 35;
export const DRAW_DIARY_PRICE = 45;
export const PET_NAME_PRICE = 30;
export const PET_RENAME_PRICE = 150;
/** One draw from a wardrobe that has no price of its own. */
export const OUTFIT_PRICE = 50;
/** How many draws of all bring each grade. */
export const OUTFIT_ODDS = { B: 6, A: 3, S: 1 };

/** The places of a room from the back to the front, with what a thing for them costs. */
export const FURNITURE_PRICES = {
  wallPaper: 60,
  floor: 50,
  leftWall: 30,
  rightWall: 30,
  leftBackBig: 45,
  rightBackBig: 45,
  carpet: 35,
  special: 0,
  leftBackSmall: 25,
  rightBackSmall: 25,
  leftFrontSmall: 20,
  rightFrontSmall: 20,
};

// ---------------------------------------------------------------- the store

/** The app's own name in the phone's store. What it sells there is named after it. */
export const APP_ID = 'app.pairlo';
export const storeId = (name: string) => `${APP_ID}.${name}`;

/** Rubies for real money, by their names in the store. */
export const RUBY_PACKS = { gem_pack_small: 77, gem_pack_medium: 169, gem_pack_large: 305 };
export const GOLD_PRODUCT = 'premium_gold';
/** In the order of the shop's cards. */
export const PEBBLE_EXCHANGES = [
  { rubies: 38, pebbles: 500 },
  { rubies: 75, pebbles: 1000 },
  { rubies: 150, pebbles: 2000 },
] as const;

// ---------------------------------------------------------------- rewards, in pebbles

export const WELCOME_PEBBLES = 100;
/** With gold or after an ad it is twice as much. */
export const DAILY_PEBBLES = 3;
export const AD_PEBBLES = 3;
export const ADS_A_DAY = 10;
export const MEAL_PEBBLES = { FAIL: 3, SUCCESS: 6, JACKPOT: 12 } as const;
export const MEALS_A_DAY = 4;
/** The dishes that run past, by what they bring. */
export const MEAL_DISHES = { FAIL: 6, SUCCESS: 3, JACKPOT: 1 } as const;

// ---------------------------------------------------------------- gifts

/** Tickets for every couple, with the days after which they come. */
export const GIFTS = {
  welcome: { since: 'createdAt', days: 0, type: 'PEBBLE_TICKET', value: 30 },
  firstWeek: { since: 'connectedAt', days: 7, type: 'QNA_TICKET', value: 0 },
  firstMonth: { since: 'connectedAt', days: 30, type: 'RUBY_TICKET', value: 10 },
} as const;
/** Then they are gone from the alarm list. */
export const GIFT_WAITING_DAYS = 30;

/** What one use takes from a stack of tickets. */
export const ITEM_DEDUCTION_COUNT = 1;

// ---------------------------------------------------------------- limits

/** In letters as people see them. */
export const NICKNAME_MAX_LENGTH = 10;
export const PET_NAME_LIMIT = 8;
export const MEMO_MAX_CHARACTER_COUNT = 500;

/** Of an answer, in letters: for everybody, after an ad, with gold. Latin scripts need more of them. */
export const ANSWER_LIMITS = {
  latin: { basicAnswerLimit: 200, rewardAnswerLimit: 400, premiumAnswerLimit: 600 },
  others: { basicAnswerLimit: 100, rewardAnswerLimit: 200, premiumAnswerLimit: 500 },
};

/** Of a text in the Kinlog, in UTF-16 units: for everybody, with gold. */
export const KINLOG_TEXT_LIMITS = { basic: 100, gold: 200 };
/** The days that one entry or schedule can be written for at once. */
export const KINLOG_DAYS_AT_ONCE = 10;

/** For each of the two. */
export const BOOKMARK_MAX_LIMIT_COUNT = 15;

/** Older lines of the alarm list aren't shown any more. */
export const HISTORY_DAYS = 30;

// ---------------------------------------------------------------- the couple

/** Of birthdays and of the day on which two came together. */
export const EARLIEST_YEAR = 1900;

/** Days in which a couple that parted can come back, without gold and with it. */
export const BASIC_RECOVERY_PERIOD = 30;
export const PREMIUM_RECOVERY_PERIOD = 90;

/** Shown to everybody, for couples with gold. */
export const GOLD_EMOTIONS = ['JOKE', 'FRESH', 'SHAME', 'DISGUST', 'SULK', 'ANGRY'] as const;

/** The chapters of the pet's diary, the pages of each, and how often a page can be found until it is whole. */
export const DIARY_SUPPORT_SECTION = 8;
export const DIARY_MAX_PER_SECTION = 6;
export const DIARY_MAX_LEVEL = 3;

/** The levels of the egg. After them the pet hatches. */
export const EGG_LEVELS = 5;
/** The levels of what hatches from it. */
export const PET_LEVELS = 8;

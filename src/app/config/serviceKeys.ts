/*
 * Collects the settings of outside services from EXPO_PUBLIC variables, with empty text for those
 * unset, and makes the ad unit names for the platform it runs on. Expo replaces such variables
 * while bundling, so each has to be written out in full as process.env and its name.
 */
import { Platform } from 'react-native';

// The stand-ins of src/platform take any key; builds with the real services bring theirs as settings.

export const HACKLE = {
  TEST_KEY: process.env.EXPO_PUBLIC_HACKLE_TEST_KEY ?? '',
  PROD_KEY: process.env.EXPO_PUBLIC_HACKLE_KEY ?? '',
};

export const NOTIFLY = {
  PROJECT_TEST_ID: process.env.EXPO_PUBLIC_NOTIFLY_TEST_PROJECT ?? '',
  PROJECT_PROD_ID: process.env.EXPO_PUBLIC_NOTIFLY_PROJECT ?? '',
  ACCESS_KEY: process.env.EXPO_PUBLIC_NOTIFLY_ACCESS_KEY ?? '',
  SECRET_KEY: process.env.EXPO_PUBLIC_NOTIFLY_SECRET_KEY ?? '',
};

export const SENTRY = { DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '' };

/**
 * On Android, adUnit('shop-rewarded') gives pairlo/android/shop-rewarded.
 */
const adUnit = (placement: string) => `pairlo/${Platform.OS}/${placement}`;

/**
 * The exit banner has no unit name on iOS; the others have one on each platform.
 */
export const ADMOB_ID = {
  BOTTOM_BANNER_ID: adUnit('bottom-banner'),
  TEST_BANNER_ID: adUnit('test-banner'),
  APP_EXIT_BANNER_ID: Platform.OS === 'ios' ? '' : adUnit('app-exit-banner'),
  FORK_FULLSCREEN_ID: adUnit('fork-fullscreen'),
  SHOPPAGE_REWARDED_ID: adUnit('shop-rewarded'),
  ATTENDANCE_REWARDED_ID: adUnit('attendance-rewarded'),
  ANSWER_REWARDED_ID: adUnit('answer-rewarded'),
  ANSWER_FULLSCREEN_ID: adUnit('answer-fullscreen'),
  KINLOG_CREATE_FULL: adUnit('kinlog-create-fullscreen'),
  KINLOG_FORK_FULL: adUnit('kinlog-fork-fullscreen'),
};

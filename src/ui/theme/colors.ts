import { type LanguageCode, supportedLocaleCodes } from '#/locales/i18n';
import { type TextStyles, textStyles } from './typography';

const colors = {
  main700: '#f98f75',
  main500: '#ffae9a',
  main300: '#ffd2c7',
  mono900: '#000000',
  mono800: '#444444',
  mono700: '#676767',
  mono600: '#848484',
  mono500: '#a0a0a0',
  mono400: '#b0b0b0',
  mono300: '#e0e0e0',
  mono200: '#f0f0f0',
  mono150: '#f3f3f3',
  mono100: '#ffffff',
  red200: '#ff7250',
  red400: '#ff0000',
  button500: '#c5b698',
  buttonSpecial: '#c9b589',
  rustyRed: '#c11a1a',

  /** The screens' own paper, under everything. */
  paper: '#fbf5ea',
  /** The one look of everything that waits for the user: an empty answer, a row to open. */
  waitingFill: '#fffdf8',
  waitingLine: '#dcc9ab',
  /** Over a screen that waits for what lies above it. */
  shade: '#00000077',
  /** The soft patch behind what matters most. */
  patch: '#fdeac6',
  /** Hairlines around white things that would else melt into the paper. */
  hairline: '#e6dccd',
  bubbleLine: '#ebe1d0',
  ink: '#7b675c',
  /** Of what is sold for a while only. */
  limited: '#56709f',
  /** Its last days. */
  ending: '#c9472f',

  /** By the number of an emotion. */
  emotionBasic: {
    1: '#f1878b',
    2: '#eca1ca',
    3: '#ffc6c7',
    4: '#dec8c9',
    5: '#c1b9ed',
    6: '#9b9b9b',
    7: '#ffc566',
    8: '#ffa652',
    9: '#fedace',
    10: '#a6dea8',
    11: '#87c2ff',
    12: '#c17dc3',
  },

  apple: { background: '#000000', underlay: '#808080', text: '#ffffff' },
  google: { background: '#ffffff', underlay: '#808080', text: '#000000' },
  facebook: { background: '#4267b2', underlay: '#808080', text: '#ffffff' },
  kakao: { background: '#ffe812', underlay: '#f0e012', text: '#50422d' },
  line: { background: '#00C300', underlay: '#00B300', text: '#ffffff' },
} as const;

export type Colors = typeof colors;
export type ThemeType = 'light' | 'dark';
export type AppTheme = { fonts: TextStyles; main: { colors: Colors } };

const eachLanguage = <Value>(make: (language: LanguageCode) => Value) =>
  Object.fromEntries(supportedLocaleCodes.map((language) => [language, make(language)])) as Record<
    LanguageCode,
    Value
  >;

const fonts = eachLanguage((language) => textStyles(language, colors));
const themes = eachLanguage((language): AppTheme => ({ fonts: fonts[language], main: { colors } }));

/** The app has no dark palette: both types look the same. */
export const pairloTheme: Record<ThemeType, Record<LanguageCode, AppTheme>> = {
  light: themes,
  dark: themes,
};

export const pairloLocaleTheme: Record<ThemeType, Record<LanguageCode, TextStyles>> = {
  light: fonts,
  dark: fonts,
};

/** Up to this size a phone counts as small. */
export const SMALL_DEVICE = { width: 380, height: 700 };

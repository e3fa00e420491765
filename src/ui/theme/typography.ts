import { Platform, type TextStyle } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import type { Colors } from './colors';

const REGULAR = 'GyeonggiBatangR';
const BOLD = 'GyeonggiBatangB';
const PEN = 'NanumJungHagSaeng';
const NUMBER = 'MarkMyWords';
const CAPTION = 'KotraHope';

type Style = Omit<TextStyle, 'color'> & { color?: keyof Colors };

const text = (
  fontFamily: string,
  fontSize: number,
  lineHeight: number,
  letterSpacing?: number,
): Style => ({ fontFamily, fontSize, lineHeight, ...(letterSpacing && { letterSpacing }) });

const centred = (style: Style, color: keyof Colors = 'mono800'): Style => ({
  ...style,
  textAlign: 'center',
  color,
});

const isAndroid = Platform.OS === 'android';

/** Korean and English as they are; every other language lays its changes over them. */
const base = {
  heading1: centred(text(BOLD, 30, 30, 1.02)),
  heading2: centred(text(BOLD, 24, 30, 0.82)),
  title1Bold: centred(text(BOLD, 20, 30, 0.68)),
  title1Regular: centred(text(REGULAR, 20, 30, 0.68)),
  title2: centred(text(REGULAR, 18, 25, 0.68), 'mono900'),
  title3Bold: centred(text(BOLD, 17, 27, 0.58)),
  title3Regular: centred(text(REGULAR, 17, 27, 0.58)),
  title4: centred(text(BOLD, 15, 27, 0.68)),
  body1Bold: centred(text(BOLD, 15, 23, 0.68)),
  body1Regular: centred(text(REGULAR, 15, 23, 0.68)),
  body2Bold: centred(text(BOLD, 13, 23, 0.2)),
  body2Regular: centred(text(REGULAR, 13, 23, 0.2)),
  body3Bold: { ...text(BOLD, 12, 18, 0.18), color: 'mono800' },
  body3Regular: { ...text(REGULAR, 12, 18, 0.18), color: 'mono800' },
  body4: centred(text(BOLD, 11, 18)),
  username1: { ...text(BOLD, 14, 26), color: 'mono900' },
  username2: { ...text(BOLD, 12, 18), color: 'mono900' },
  petDiary1: centred(text(PEN, 24, 22)),
  petDiary2: centred(text(PEN, 20, 22)),
  petDiary3: centred(text(PEN, 17, 18)),
  petDiary4: centred(text(PEN, 17, 18), 'mono600'),
  description: { ...text(REGULAR, 12, 18), color: 'mono400' },
  number1: { ...text(NUMBER, 30, 36), color: 'mono800' },
  number2: { ...centred(text(NUMBER, 24, 20), 'mono900'), paddingTop: isAndroid ? 13 : 10 },
  number3: { ...centred(text(NUMBER, 20, 20)), paddingTop: 2 },
  number4: { ...centred(text(NUMBER, 15, 22)), paddingTop: isAndroid ? 5 : 4, minWidth: 22 },
  number5: { ...centred(text(NUMBER, 12, 15)), paddingTop: isAndroid ? 2 : 2.5 },
  number6: centred(text(NUMBER, 10, 20), 'mono600'),
  itemBody: { ...text(BOLD, 11, 15), color: 'mono800' },
  banner: centred(text(PEN, 17, 17), 'mono700'),
  emotion: centred(text(PEN, 20, 22)),
  error: centred(text(REGULAR, 12, 15), 'rustyRed'),
  warning: centred(text(REGULAR, 12, 15), 'mono400'),
  date1: { ...text(REGULAR, 11, 16, 0.18), color: 'mono500' },
  caption: text(CAPTION, 13, 15),
} satisfies Record<string, Style>;

export type TypographyVariant = keyof typeof base;
type Changes = Partial<Record<TypographyVariant, Style>>;

const EAST_ASIAN: Changes = {
  title1Bold: { fontSize: 17, color: 'mono900' },
  title4: { color: 'mono900' },
  body1Bold: { color: 'mono900' },
  petDiary2: { fontSize: 17 },
  petDiary3: { fontSize: 18 },
  petDiary4: { fontSize: 13, lineHeight: 22 },
  itemBody: { fontSize: 13, lineHeight: 16 },
  banner: { fontSize: 11 },
};

const LATIN = {
  family: 'Contra',
  changes: {
    petDiary2: { fontSize: 15 },
    petDiary3: { fontSize: 14, lineHeight: 22 },
    petDiary4: { fontSize: 13, lineHeight: 22 },
    banner: { fontSize: 13 },
    emotion: { ...base.body1Regular, fontFamily: 'Contra', fontSize: 13 },
  },
};

const ownLook: Partial<Record<LanguageCode, { family: string; changes: Changes }>> = {
  ja: {
    family: 'Mamelon-4-Hi-Regular',
    changes: {
      ...EAST_ASIAN,
      emotion: { ...base.body1Regular, fontFamily: 'Mamelon-4-Hi-Regular' },
    },
  },
  tw: {
    family: 'huninn_abridged-regular',
    changes: {
      ...EAST_ASIAN,
      emotion: { ...base.petDiary2, fontSize: 15 },
    },
  },
  de: LATIN,
  es: LATIN,
  fr: LATIN,
};

const KEEP_THEIR_FONT = [NUMBER, CAPTION];

/** The pen, the number and the caption font write no kana and no Chinese; only a browser can be told what stands in. */
const withStandIn = (family: string, own?: string) =>
  Platform.OS === 'web' && own && own !== family ? `${family}, ${own}` : family;

/** Smaller letters on lines as high as before, for drawn lines and pictures beside them. */
export const shrinkLetters = (styles: TextStyles): TextStyles => {
  const shrunk = Object.entries(styles).map(([name, style]) => {
    const { fontSize = 0, letterSpacing = 0 } = style;
    return [name, { ...style, fontSize: 0.92 * fontSize, letterSpacing: 0.5 * letterSpacing }];
  });
  return Object.fromEntries(shrunk);
};

export type TextStyles = Record<TypographyVariant, TextStyle>;

/** The text styles of a language, with the colours of a palette. */
export const textStyles = (language: LanguageCode, colors: Colors) => {
  const own = ownLook[language];
  const styles = Object.entries(base).map(([name, style]: [string, Style]) => {
    const keepsFont = !own || KEEP_THEIR_FONT.includes(`${style.fontFamily}`);
    const { color, fontFamily, ...rest } = {
      ...style,
      ...(keepsFont ? undefined : { fontFamily: own.family }),
      ...own?.changes[name as TypographyVariant],
    };
    const look = { ...rest, fontFamily: withStandIn(`${fontFamily}`, own?.family) };
    return [name, color ? { ...look, color: colors[color] } : look];
  });
  return Object.fromEntries(styles) as TextStyles;
};

// Pictures that explain something: news, tips and requests.
import { CONTENT, pet } from '../figures/pet.ts';
import { pobbyMark } from '../figures/pobby.ts';
import { CORAL, CREAM, DARK, ROSE, SKY } from '../kit/colors.ts';
import { type Language, writeIn } from '../kit/handwriting.ts';
import { fill, move, pen, solid, thing } from '../kit/ink.ts';
import { all, blob, box } from '../kit/shapes.ts';
import { heart, star } from '../kit/trinkets.ts';
import { finger } from './hands.ts';
import { filledHeart } from './icons.ts';
import { scrawl } from './paper.ts';

const TICKLE: Record<Language, string> = {
  en: 'Give Nubbit|a little tickle!',
  es: '¡Hazle cosquillas|a Nubbit!',
  de: 'Kitzelt Nubbit|doch mal!',
  fr: 'Chatouillez|Nubbit !',
  ko: '너빗을|톡톡 건드려 보세요!',
  ja: 'ナビットを|くすぐってみて！',
  tw: '輕輕摸摸|納比吧!',
};
/** 375 × 812. Lies over the whole screen: the pet likes to be touched. */
export const tickleTip = (language: Language) =>
  all(
    `<rect width="375" height="812" fill="${DARK}" opacity=".95"/>`,
    writeIn(language, TICKLE[language], 187, 176, 30, { color: CREAM }),
    fill(blob(187, 428, 142, 122), '#fbe6d4'),
    move(62, 288, 0.83, pet('CA', 4, 0, CONTENT)),
    heart(92, 322, 14),
    heart(112, 288, 9),
    heart(282, 318, 11),
    pen('262,392 271,384|268,406 280,404|234,384 232,373', CORAL, 3.4),
    move(
      186,
      458,
      0.62,
      `<g transform="translate(300 0) scale(-1 1) rotate(150 150 150)">${finger()}</g>`,
    ),
  );

const ANSWERS: Record<Language, [yes: string, no: string]> = {
  en: ['Allow', 'Ask not to track'],
  es: ['Permitir', 'No permitir'],
  de: ['Erlauben', 'Nicht erlauben'],
  fr: ['Autoriser', 'Refuser'],
  ko: ['허용', '허용 안 함'],
  ja: ['許可', '許可しない'],
  tw: ['允許', '不允許'],
};
/** 300 × 180. The phone's own question about tracking; either answer is as good as the other. */
export const trackingRequest = (language: Language) =>
  all(
    fill(blob(150, 92, 144, 84), '#fdeac6', 0.75),
    thing([box(62, 10, 176, 152, 16)], CREAM, { line: 2 }),
    move(136, 16, 0.12, pobbyMark()),
    scrawl(88, 52, 124, 7),
    scrawl(104, 65, 92, 7),
    ANSWERS[language].map((answer, i) => {
      const y = 84 + i * 36;
      const edge = box(78, y, 144, 29, 9, 0.6);
      return fill(edge, '#fdeac6') + writeIn(language, answer, 150, y + 5, 14.5);
    }),
  );

/** 355 × 150. What a reminder looks like on the phone. */
export const reminderExample = () =>
  all(
    fill(blob(177, 78, 168, 68), '#fdeac6', 0.8),
    thing([box(66, 92, 232, 40, 13)], '#f6ead8', { line: 1.8 }),
    thing([box(42, 38, 272, 66, 15)], CREAM, { line: 2 }),
    fill(box(55, 50, 42, 42, 11), ROSE),
    move(57, 52, 0.16, pobbyMark()),
    scrawl(110, 55, 96, 7, '#c9b59d'),
    scrawl(110, 70, 162, 7),
    scrawl(110, 83, 128, 7),
    move(286, 36, 1, heart(0, 0, 11), 10),
    star(34, 36, 11),
  );

/** 55 × 55. The pet can wear something. */
export const outfitTip = () =>
  all(
    solid([blob(27, 28, 24)], CREAM, { line: 1.7, slip: 0 }),
    thing(['20,17! 13,20! 10,28! 16,30! 15,42! 39,42! 38,30! 44,28! 41,20! 34,17! 27,21'], SKY, {
      line: 1.5,
    }),
    move(21, 26, 0.4, filledHeart()),
  );

// Every picture file of the app: its place, its frame, its width on screen and its drawing.
import * as brand from './brandMarks.ts';
import * as kit from './kit.ts';
import * as pictures from './pictures.ts';
import type { Picture } from './render.ts';
import { loading, tornThread } from './waiting.ts';

/** Phones show up to three pixels for each unit of the layout. */
const DENSITY = 3;

type Options = { palette?: boolean; density?: number };
/** One picture with a frame of w × h, shown `width` wide at most. */
function still(
  file: string,
  [w, h]: [w: number, h: number],
  width: number,
  draw: () => string,
  options: Options = {},
): Picture {
  const { palette = true, density = DENSITY } = options;
  return {
    file: `src/assets/${file}.png`,
    w,
    h,
    draw,
    pixels: Math.round(width * density),
    palette,
  };
}
/** Tinted by the app: one colour, only transparency counts. */
const mask = (file: string, frame: [w: number, h: number], width: number, draw: () => string) =>
  still(file, frame, width, draw, { palette: false });
/** Equal frames of 300 × 300 side by side, each shown `width` wide at most. */
const sheet = (
  file: string,
  columns: number,
  width: number,
  draw: (t: number, i: number) => string,
  backAndForth = false,
): Picture => ({
  file: `src/assets/images/sprites/${file}.png`,
  w: columns * 300,
  h: 300,
  draw: () => kit.frames(columns, draw, backAndForth),
  pixels: columns * width * DENSITY,
  palette: true,
});

const SQUARE: [number, number] = [300, 300];
const CURRENCY: [number, number] = [120, 120];
const lineIcon = (file: string, name: Parameters<typeof pictures.lineIcon>[0]) =>
  mask(`icons/${file}`, [30, 30], 36, () => pictures.lineIcon(name));
const colouredIcon = (file: string, width: number, draw: () => string) =>
  still(`icons/${file}`, [30, 30], width, draw);

const EMOTIONS: [name: string, mood: string, columns: number, backAndForth?: boolean][] = [
  ['Kiss', 'kiss', 5, true],
  ['Wink', 'wink', 7],
  ['Question', 'question', 4],
  ['Sad', 'sad', 3],
  ['Sigh', 'sigh', 6],
  ['Angry', 'angry', 6, true],
  ['Disgust', 'disgust', 7],
  ['Fresh', 'fresh', 6],
  ['Joke', 'joke', 8, true],
  ['Sulk', 'sulk', 6, true],
  ['Devil', 'devil', 4],
  ['Shame', 'shame', 6],
];
const emotions = EMOTIONS.flatMap(([name, mood, columns, backAndForth]) => [
  still(`images/emotion/emotion${name}0`, SQUARE, 67, () => kit.pobby(kit.MOODS[mood])),
  sheet(`emotion/emotion${name}`, columns, 88, (t) => kit.pobby(kit.MOODS[mood], t), backAndForth),
]);

export const files: Picture[] = [
  still('images/backgroundImg', [250, 250], 250, () => kit.background(250, 250), { density: 1 }),
  still('images/backgroundImg@3x', [250, 250], 250, () => kit.background(250, 250)),
  still('images/backgroundImgAndroid', [375, 812], 375, () => kit.background(375, 812)),
  mask('images/button', [270, 50], 270, () => kit.button(270, 50)),
  mask('images/buttonOutlinedLarge', [270, 50], 270, () => kit.button(270, 50, false)),
  mask('images/buttonOutlinedMedium', [160, 50], 160, () => kit.button(160, 50, false)),
  mask('images/inputLine', [230, 6], 230, () => pictures.inputLine()),
  still('images/writingLine', [335, 23], 335, () => pictures.writingLine()),
  still('images/divider', [335, 3], 335, () => pictures.divider()),
  still('images/waitingFrame', [359, 88], 359, () => pictures.waitingFrame()),
  still('images/languageBubble', [190, 64], 190, () => pictures.languageBubble()),
  still('images/blurImage', [375, 100], 375, () => pictures.hiddenAnswer()),
  still('images/rewardAdDouble', [86, 40], 86, () => pictures.adButton()),
  still('images/labelGold', CURRENCY, 32, () => pictures.goldMark()),
  still('images/pebble', CURRENCY, 50, () => kit.pebble()),
  still('images/pebbleAdd', CURRENCY, 30, () => pictures.pebblePlus()),
  still('images/ruby', CURRENCY, 50, () => kit.ruby()),
  still('images/rubyAdd', CURRENCY, 30, () => pictures.rubyPlus()),
  still('images/pobby', [236, 236], 24, pictures.pobbyMark),
  still('images/pobby500', [236, 236], 24, () => `<g opacity=".35">${pictures.pobbyMark()}</g>`),
  still('images/indicatorFinger', [100, 100], 52, () => pictures.pointingHand()),
  still('images/appError', SQUARE, 220, tornThread),
  still('images/sprites/emotion/emotionBasic0', SQUARE, 68, () => kit.pobby()),
  still('images/logotypes/pairloLogo', [100, 30], 200, () => kit.logo(3, -0.5, 28)),

  sheet('loadingIndicator1', 4, 120, loading, true),
  sheet('codeSharePet', 4, 190, (t) => pictures.unconnectedEgg(t), true),
  sheet('emotion/emotionBackground1', 5, 100, pictures.emotionEffect),
  ...emotions,

  lineIcon('icBack', 'back'),
  lineIcon('icBookmark', 'bookmark'),
  lineIcon('icCheck', 'check'),
  lineIcon('icClock', 'clock'),
  lineIcon('icComment', 'comment'),
  lineIcon('icDiary', 'diary'),
  lineIcon('icEdit', 'edit'),
  lineIcon('icHome', 'home'),
  lineIcon('icKinlog', 'calendar'),
  lineIcon('icLeave', 'leave'),
  lineIcon('icLetter', 'letter'),
  lineIcon('icList', 'list'),
  lineIcon('icLock', 'lock'),
  lineIcon('icOurpage', 'couple'),
  lineIcon('icTutorial', 'help'),
  lineIcon('icAd1', 'ad'),
  mask('icons/icHeart', [30, 30], 30, () => pictures.filledHeart()),
  mask('icons/icMidPoint', [30, 30], 10, () => kit.fill(kit.blob(15, 15, 5), kit.DARK)),
  colouredIcon('icBookmarkFilled', 36, pictures.filledBookmark),
  colouredIcon('icApple', 30, brand.apple),
  colouredIcon('icGoogle', 30, brand.google),
  colouredIcon('icKakao', 30, brand.kakao),
  colouredIcon('icKakaoRounded', 46, brand.kakaoRound),
  colouredIcon('icFacebook', 30, brand.facebook),
  colouredIcon('icFacebookRounded', 46, brand.facebookRound),
  colouredIcon('icLine', 30, brand.line),
  colouredIcon('icLineRounded', 46, brand.lineRound),
];

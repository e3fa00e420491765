import { pobbyMark } from '../figures/pobby.ts';
import { BLUSH, DARK } from '../kit/colors.ts';
import { fill } from '../kit/ink.ts';
import { logo, textWidth, write } from '../kit/lettering.ts';
import { all, blob } from '../kit/shapes.ts';
import { heart } from '../kit/trinkets.ts';
import { type Frame, mask, SQUARE, sheet, still, tile } from '../picture.ts';
import * as currencies from '../screens/currencies.ts';
import * as icons from '../screens/icons.ts';
import * as paper from '../screens/paper.ts';
import { icKok, icReport, pairloTime } from '../screens/tintedIcons.ts';
import { loading, tornThread } from '../screens/waiting.ts';

const ICON: Frame = [30, 30];
const BADGE: Frame = [60, 60];
const CURRENCY: Frame = [120, 120];

const lineIcon = (file: string, name: icons.Line) =>
  mask(`icons/${file}`, ICON, 36, () => icons.lineIcon(name));

const TITLES = [
  'list',
  'couple',
  'fitting room',
  'interior',
  'diary',
  'kinlog',
  'memo',
  'alarm',
  'memory',
];
/** A header's title, as wide as its lettering. */
function title(text: string) {
  const size = 21;
  const width = Math.ceil(textWidth(text, size)) + 4;
  const name = text.replace(/ (.)/, (_, letter) => letter.toUpperCase());
  return still(`images/logotypes/${name}`, [width, 30], width, () => write(text, 2, 0.2, size));
}

/** What stands on many screens. */
export const files = [
  ...tile('images/backgroundImg', [250, 250], 250, () => paper.background(250, 250)),
  still('images/backgroundImgAndroid', [375, 812], 375, () => paper.background(375, 812)),
  mask('images/button', [270, 50], 270, () => paper.button(270, 50)),
  mask('images/buttonOutlinedLarge', [270, 50], 270, () => paper.button(270, 50, false)),
  mask('images/buttonOutlinedMedium', [160, 50], 160, () => paper.button(160, 50, false)),
  mask('images/inputLine', [230, 6], 230, () => paper.inputLine()),
  still('images/writingLine', [335, 23], 335, () => paper.writingLine()),
  still('images/divider', [335, 3], 335, () => paper.divider()),
  still('images/waitingFrame', [359, 88], 359, () => paper.waitingFrame()),
  still('images/progressIndicator', [236, 236], 34, pobbyMark),
  still('images/appError', SQUARE, 220, tornThread),
  sheet('loadingIndicator1', 120, { columns: 4, backAndForth: true, draw: loading }),
  still('images/logotypes/pairloLogo', [100, 30], 200, () => logo(3, -0.5, 28)),
  ...TITLES.map(title),
  still('images/logotypes/setting', [56, 30], 56, () =>
    all(icons.lineIcon('setting', DARK), heart(42, 16, 8)),
  ),

  still('images/pebble', CURRENCY, 50, currencies.pebble),
  still('images/pebbleAdd', CURRENCY, 30, currencies.pebblePlus),
  still('images/pebbleReward', CURRENCY, 50, currencies.pebbleReward),
  still('images/ruby', CURRENCY, 50, currencies.ruby),
  still('images/rubyAdd', CURRENCY, 30, currencies.rubyPlus),
  still('images/labelGold', CURRENCY, 32, currencies.goldMark),

  lineIcon('icAd1', 'ad'),
  still('icons/icAd2', ICON, 36, icons.adSign),
  lineIcon('icBack', 'back'),
  lineIcon('icBookmark', 'bookmark'),
  still('icons/icBookmarkFilled', ICON, 36, icons.filledBookmark),
  lineIcon('icCheck', 'check'),
  lineIcon('icChevron', 'next'),
  lineIcon('icClock', 'clock'),
  lineIcon('icComment', 'comment'),
  lineIcon('icDiary', 'diary'),
  lineIcon('icEdit', 'edit'),
  mask('icons/icHeart', ICON, 30, () => icons.filledHeart()),
  still('icons/icHeartLine', ICON, 30, icons.threadedHeart),
  still('icons/icHeartPink', ICON, 14, () => icons.filledHeart(BLUSH)),
  lineIcon('icGift', 'gift'),
  lineIcon('icHome', 'home'),
  lineIcon('icInfo', 'info'),
  lineIcon('icKinlog', 'calendar'),
  lineIcon('icKinlogCalendar', 'month'),
  lineIcon('icLeave', 'leave'),
  lineIcon('icLetter', 'letter'),
  lineIcon('icList', 'list'),
  lineIcon('icLock', 'lock'),
  still('icons/icLock2', [50, 50], 50, icons.heartLock),
  mask('icons/icMidPoint', ICON, 10, () => fill(blob(15, 15, 5), DARK)),
  mask('icons/icMore', ICON, 36, icons.moreIcon),
  lineIcon('icOurpage', 'couple'),
  lineIcon('icPebble', 'pebble'),
  still('icons/icQuestionTicket', BADGE, 60, icons.questionTicket),
  lineIcon('icRuby', 'ruby'),
  lineIcon('icSearch', 'search'),
  lineIcon('icSetting', 'setting'),
  lineIcon('icShare', 'share'),
  lineIcon('icSwipe', 'swipe'),
  lineIcon('icThemeStory', 'story'),
  lineIcon('icTimeline', 'timeline'),
  lineIcon('icTutorial', 'help'),
  mask('images/pairlotime/pairloTime', [60, 60], 24, pairloTime),
  mask('icons/icKok', [30, 30], 24, icKok),
  mask('icons/icReport', [30, 30], 24, icReport),
];

import type { Language } from '../kit/handwriting.ts';
import { SQUARE, sheet, still } from '../picture.ts';
import { roomPlaces } from '../room/furnishing.ts';
import * as notices from '../screens/notices.ts';
import * as time from '../screens/pairloTime.ts';
import * as paper from '../screens/paper.ts';

const LANGUAGES: Language[] = ['ko', 'en', 'ja', 'tw', 'es', 'de', 'fr'];

/** The Korean picture of the room is named after the country. */
const ROOM_FILES = { ko: 'KR', en: 'EN', ja: 'JA', tw: 'TW', es: 'ES', de: 'DE', fr: 'FR' };

/** Choosing the question's time, and what the home page explains. */
export const files = [
  sheet('pairloTime/pairloTImeMessage', 90, { columns: 3, draw: time.letterWithClock }),
  still('images/pairlotime/soldOut', [92, 30], 56, time.soldOutRibbon),
  still('images/pairlotime/hourRing', [75, 75], 62, time.hourRing),
  still('images/pairlotime/timePatch', [280, 150], 280, paper.timePatch),
  still('images/pairlotime/looseEdge', [375, 10], 375, paper.looseEdge),
  still('icons/icAlarmDisabled', SQUARE, 150, time.sleepingBell),
  still('images/marketing/marketingExample', [355, 150], 355, notices.reminderExample),
  still('images/petSkinTutorialIcon', [55, 55], 55, notices.outfitTip),
  ...LANGUAGES.flatMap((language) => [
    still(`images/att/att_idfa_${language}`, [300, 180], 300, () =>
      notices.trackingRequest(language),
    ),
    still(`images/petInteractionTutorial_${language.toUpperCase()}`, [375, 812], 375, () =>
      notices.tickleTip(language),
    ),
    still(`images/petSpaceTutorial_${ROOM_FILES[language]}`, [340, 296], 340, () =>
      roomPlaces(language),
    ),
  ]),
];

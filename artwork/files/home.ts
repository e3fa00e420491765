import { pobbyWithPebbles } from '../figures/pobby.ts';
import { DARK, faded } from '../kit/colors.ts';
import { move } from '../kit/ink.ts';
import { BIG, FRONT, RUG, SMALL, WHOLE } from '../media.ts';
import { type Frame, mask, sheet, still } from '../picture.ts';
import * as effects from '../room/effects.ts';
import * as exhibits from '../room/exhibits.ts';
import { floor, speechSheet, textSheetMark } from '../room/house.ts';
import * as status from '../room/statusBubbles.ts';
import { connectedCouple } from '../screens/connecting.ts';
import { gift } from '../screens/currencies.ts';
import { finger } from '../screens/hands.ts';
import { type Line, lineIcon, newsIcon } from '../screens/icons.ts';
import { home, rug } from '../themes/home.ts';

const ICON: Frame = [30, 30];
const EXHIBIT: Frame = [50, 50];
const WIDE: Frame = [375, 300];

/** The header's icons are as dark as lettering, also without news. */
const headerIcon = (file: string, name: Line) => [
  still(`icons/${file}`, ICON, 36, () => lineIcon(name, DARK)),
  still(`icons/${file}New`, ICON, 36, () => newsIcon(name)),
];

const emptyPlace = (name: string, [w, h]: Frame, draw: () => string) =>
  still(`images/defaultObjets/${name}`, [w, h], 90, () => move(w * 0.02, 0, 0.96, faded(draw())));

/** What the room's editor shows where nothing stands yet; there a place is 90 wide at most. */
const emptyPlaces = [
  emptyPlace('wallPaper', WHOLE, home.draw.wallPaper),
  emptyPlace('leftWall', BIG, home.draw.leftWall),
  emptyPlace('rightWall', BIG, home.draw.rightWall),
  emptyPlace('leftBackBig', BIG, home.draw.leftBackBig),
  emptyPlace('rightBackBig', BIG, home.draw.rightBackBig),
  emptyPlace('carpet', RUG, rug),
  emptyPlace('leftBackSmall', SMALL, home.draw.leftBackSmall),
  emptyPlace('rightBackSmall', SMALL, home.draw.rightBackSmall),
  emptyPlace('leftFrontSmall', FRONT, home.draw.leftFrontSmall),
  emptyPlace('rightFrontSmall', FRONT, home.draw.rightFrontSmall),
  // Not faded: this one is for sale.
  still('images/defaultObjets/special', [120, 120], 64, gift),
];

/** The home room and what happens in it. */
export const files = [
  still('images/defaultObjets/floor', [375, 500], 375, () => floor()),
  ...emptyPlaces,
  mask('images/backgroundTextBox', [375, 117], 375, textSheetMark),
  still('images/backgroundTextBoxInteract', [375, 125], 375, speechSheet),
  still('images/memoHomeExhibit', EXHIBIT, 50, exhibits.memoExhibit),
  ...headerIcon('icAlarm', 'bell'),
  ...headerIcon('icPetSpace', 'brush'),
  ...headerIcon('icCloth', 'shirt'),

  sheet('homeStatus/question', 70, { columns: 5, backAndForth: true, draw: status.questionStatus }),
  sheet('homeStatus/battery', 70, { columns: 6, backAndForth: true, draw: status.batteryStatus }),
  sheet('homeStatus/letter', 70, { columns: 3, backAndForth: true, draw: status.letterStatus }),
  sheet('homeStatus/pebble', 70, { columns: 3, backAndForth: true, draw: status.pebbleStatus }),
  sheet('fingerIndicator', 85, { columns: 3, backAndForth: true, draw: finger }),
  sheet('homeAttendable', 170, { columns: 3, backAndForth: true, draw: pobbyWithPebbles }),
  sheet('petInteractionDefault', 170, { columns: 6, draw: effects.stroked }),
  sheet('petEvolutionEnable', 375, { columns: 5, frame: WIDE, draw: effects.evolutionGlow }),
  sheet('petLevelUpEffect', 375, { columns: 5, frame: WIDE, draw: effects.levelUp }),
  sheet('explodingEffect', 300, { columns: 5, draw: effects.explosion }),
  sheet('coupleConnect', 221, { columns: 6, frame: [300, 280], draw: connectedCouple }),
];

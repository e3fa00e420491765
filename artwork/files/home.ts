import { pobbyWithPebbles } from '../figures/pobby.ts';
import { DARK } from '../kit/colors.ts';
import * as effects from '../room/effects.ts';
import * as exhibits from '../room/exhibits.ts';
import { floor, speechSheet, textSheetMark } from '../room/house.ts';
import * as status from '../room/statusBubbles.ts';
import { connectedCouple } from '../screens/connecting.ts';
import { finger } from '../screens/hands.ts';
import { type Line, lineIcon, newsIcon } from '../screens/icons.ts';
import { type Frame, mask, sheet, still } from './picture.ts';

const ICON: Frame = [30, 30];
const EXHIBIT: Frame = [50, 50];
const WIDE: Frame = [375, 300];

/** The header's icons are as dark as lettering, also without news. */
const headerIcon = (file: string, name: Line) => [
  still(`icons/${file}`, ICON, 36, () => lineIcon(name, DARK)),
  still(`icons/${file}New`, ICON, 36, () => newsIcon(name)),
];

/** The home room and what happens in it. */
export const homeFiles = [
  still('images/defaultObjets/floor', [375, 500], 375, () => floor()),
  mask('images/backgroundTextBox', [375, 117], 375, textSheetMark),
  still('images/backgroundTextBoxInteract', [375, 125], 375, speechSheet),
  still('images/memoHomeExhibit', EXHIBIT, 50, exhibits.memoExhibit),
  still('images/calendarHomeExhibit', EXHIBIT, 50, exhibits.calendarExhibit),
  ...headerIcon('icAlarm', 'bell'),
  ...headerIcon('icPetSpace', 'armchair'),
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

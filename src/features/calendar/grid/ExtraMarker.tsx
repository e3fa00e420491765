/*
 * Draws at most one small icon in the upper right of a day, scaled by the unit that the day passes
 * in.
 */
import { CALENDAR_ICONS } from '#/ui/pictures/calendar';
import { Picture } from '#/ui/views/Picture';
import type { DayExtraData } from './dayData';

type Props = Pick<DayExtraData, 'hasNewEvent' | 'hasOverTwoEvents'> & { unit: number };

/** Something new, else more than the one entry that shows. */
export function ExtraMarker({ hasNewEvent, hasOverTwoEvents, unit }: Props) {
  // Width, height and distance from the top are in units. The second choice is also taken when
  // neither flag is set, but then the check below draws nothing.
  const [source, width, height, top] = hasNewEvent
    ? [CALENDAR_ICONS.NEW, 8, 8, 10]
    : [CALENDAR_ICONS.MEAT_BALLS, 10, 4, 8];
  return (
    (hasNewEvent || hasOverTwoEvents) && (
      <Picture
        source={source}
        resizeMode="contain"
        style={{
          position: 'absolute',
          top: top * unit,
          right: 6 * unit,
          width: width * unit,
          height: height * unit,
        }}
      />
    )
  );
}

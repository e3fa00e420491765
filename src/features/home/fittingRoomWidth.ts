import { APP_MAX_WIDTH } from '#/ui/layout';

/** What stands above the room touches the paper over its roof. */
export const HEIGHT_ABOVE_ROOM = 58;
const MIN_ROOM_WIDTH = 240;

/** On a low screen the room gets smaller, so that nothing of it lies out of sight. */
export const fittingRoomWidth = (height: number) =>
  Math.min(Math.max((height - HEIGHT_ABOVE_ROOM) * 0.75, MIN_ROOM_WIDTH), APP_MAX_WIDTH);

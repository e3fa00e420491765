import alarm from '#/assets/images/logotypes/alarm.png';
import couple from '#/assets/images/logotypes/couple.png';
import diary from '#/assets/images/logotypes/diary.png';
import fittingRoom from '#/assets/images/logotypes/fittingRoom.png';
import interior from '#/assets/images/logotypes/interior.png';
import kinlog from '#/assets/images/logotypes/kinlog.png';
import list from '#/assets/images/logotypes/list.png';
import memo from '#/assets/images/logotypes/memo.png';
import memory from '#/assets/images/logotypes/memory.png';
import pairloLogo from '#/assets/images/logotypes/pairloLogo.png';
import setting from '#/assets/images/logotypes/setting.png';

/** Lettering that headers show as their title, 30 high. */
export const LOGOTYPES = {
  ALARM: alarm,
  COUPLE: couple,
  DIARY: diary,
  FITTING_ROOM: fittingRoom,
  INTERIOR: interior,
  KINLOG: kinlog,
  LIST: list,
  MEMO: memo,
  MEMORY_LOGO: memory,
  PAIRLO_LOGO: pairloLogo,
  SETTING: setting,
};

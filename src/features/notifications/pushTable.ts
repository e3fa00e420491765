import { pushes as calendar } from '../calendar/pushes';
import { pushes as connecting } from '../connecting/pushes';
import { pushes as couple } from '../couple/pushes';
import { pushes as diary } from '../diary/pushes';
import { pushes as kinlog } from '../kinlog/pushes';
import { pushes as memos } from '../memos/pushes';
import { pushes as pairloTime } from '../pairloTime/pushes';
import { pushes as pet } from '../pet/pushes';
import { pushes as petRoom } from '../petRoom/pushes';
import { pushes as petSkins } from '../petSkins/pushes';
import { pushes as questions } from '../questions/pushes';
import { pushes as shop } from '../shop/pushes';
import type { FcmData } from './fcmDataType';
import type { AllPushes, PushRow } from './pushRow';

/** Every message that the server sends. */
const pushTable: AllPushes = {
  ...connecting,
  ...couple,
  ...questions,
  ...pairloTime,
  ...pet,
  ...petRoom,
  ...petSkins,
  ...memos,
  ...diary,
  ...shop,
  ...calendar,
  ...kinlog,
};

export const rowOf = (data: FcmData) => pushTable[data.fcmUpdateEventType] as PushRow<FcmData>;

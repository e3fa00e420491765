import type { FcmData } from '#/app/notifications/fcmDataType';
import type { AllPushes, PushRow } from '#/app/notifications/pushRow';
import { pushes as connecting } from '#/features/connecting/pushes';
import { pushes as couple } from '#/features/couple/pushes';
import { pushes as diary } from '#/features/diary/pushes';
import { pushes as kinlog } from '#/features/kinlog/pushes';
import { pushes as memos } from '#/features/memos/pushes';
import { pushes as pairloTime } from '#/features/pairloTime/pushes';
import { pushes as pet } from '#/features/pet/pushes';
import { pushes as petRoom } from '#/features/petRoom/pushes';
import { pushes as petSkins } from '#/features/petSkins/pushes';
import { pushes as questions } from '#/features/questions/pushes';
import { pushes as schedules } from '#/features/schedules/pushes';
import { pushes as shop } from '#/features/shop/pushes';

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
  ...schedules,
  ...kinlog,
};

export const rowOf = (data: FcmData) => pushTable[data.fcmUpdateEventType] as PushRow<FcmData>;

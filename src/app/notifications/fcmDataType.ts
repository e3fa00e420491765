/*
 * Describes the push messages as superstruct schemas, one object per event, joined in a union that
 * the event name tells apart. The FcmData type is inferred from that union, so schema and type
 * can't drift apart. Messages are checked in two layers: the union sees `extra` as plain text, and
 * a schema of its own checks what that text holds once it is parsed.
 */
import {
  boolean,
  type Infer,
  literal,
  nullable,
  object,
  optional,
  string,
  type,
  union,
} from 'superstruct';
import { isoDateTime } from '#/utils/isoDateTime';

const text = string();
const optionalText = optional(text);
/**
 * Shared by the create, update and delete messages of calendar and Kinlog diary. Both fields are
 * optional, so a message without them still passes.
 */
const day = { extra: optionalText, triggerNotificationData: optionalText };

/**
 * The type parameters keep the exact name and fields of each call. With a plain string as name,
 * Extract could no longer pick one message out of FcmData by its event. An object schema refuses
 * unknown keys unless it is validated with `mask`, as messageValidator does, and the row's own
 * fields come last, so they would win over a common one of the same name.
 */
const message = <Name extends string, Fields extends Parameters<typeof object>[0]>(
  name: Name,
  fields: Fields,
) =>
  object({
    fcmUpdateEventType: literal(name),
    coupleId: text,
    title: optionalText,
    body: optionalText,
    ...fields,
  });

/** What a push message carries: texts only, with numbers, ids and JSON written as text. */
export const fcmDataType = union([
  message('CONNECT_COUPLE', { myNickname: text, partnerNickname: text }),
  message('PURCHASE_OBJET_ITEM', { currentPebble: text, position: text, themeId: text }),
  message('PURCHASE_SPECIAL_OBJET_ITEM', { currentPebble: text, themeId: text, position: text }),
  message('DRAW_PET_SKIN', { currentPebble: text, tier: text, bundleId: text }),
  message('UPDATE_COUPLE', {}),
  message('DRAW_DIARY', { currentPebble: text }),
  message('NAMING_PET', { currentPebble: text, petName: text }),
  message('CHANGE_PET_NAME', { currentPebble: text, petName: text }),
  message('PURCHASE_MEMBERSHIP_PRODUCT', {}),
  message('PURCHASE_RUBY_PRODUCT', { currentRuby: text }),
  message('PURCHASE_PEBBLE_PRODUCT', { currentPebble: text, currentRuby: text }),
  message('CREATE_NEXT_QNA', { qnaId: text }),
  message('CREATE_QNA_COMMENT', {
    qnaId: text,
    qnaCommentId: text,
    qnaCommentCreatedAt: text,
    qnaCommentIsMine: text,
    qnaCommentText: text,
  }),
  message('SAVE_QNA_ANSWER', { qnaId: text }),
  message('INIT_PAIRLO_TIME', {}),
  message('USE_PAIRLO_TIME_TICKET_ITEM', {}),
  message('WRITE_MEMO', { currentPebble: text }),
  message('FORK_QNA_ANSWER', { qnaId: text }),
  message('EDIT_QNA_ANSWER', { qnaId: text }),
  message('FORK_CALENDAR', { extra: optionalText }),
  message('CREATE_CALENDAR', day),
  message('CREATE_KINLOG_DIARY', day),
  message('UPDATE_CALENDAR', day),
  message('UPDATE_KINLOG_DIARY', day),
  message('DELETE_CALENDAR', day),
  message('DELETE_KINLOG_DIARY', day),
  message('PAIRLO_TIME', { qnaAnswerStatus: text }),
]);
/**
 * AllPushes has a key for each event name in this union, so a new message above also asks for a
 * row there.
 */
export type FcmData = Infer<typeof fcmDataType>;

/** The `extra` of the three Kinlog diary messages, once read as JSON. */
export const KinlogDiaryPushExtra = type({
  id: text,
  objectId: text,
  createdAt: isoDateTime(),
  updatedAt: isoDateTime(),
  startAt: isoDateTime(),
  isRepresented: nullable(boolean()),
  isWithUs: nullable(boolean()),
  coupleObjectId: text,
  writerObjectId: text,
  sealObjectId: text,
  title: text,
});

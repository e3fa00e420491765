import { z } from 'zod';

const text = z.string();
const optionalText = text.optional();
const day = { extra: optionalText, triggerNotificationData: optionalText };

const message = <Type extends string, Fields extends z.ZodRawShape>(type: Type, fields: Fields) =>
  z.object({
    fcmUpdateEventType: z.literal(type),
    coupleId: text,
    title: optionalText,
    body: optionalText,
    ...fields,
  });

/** What a push message carries: texts only, with numbers, ids and JSON written as text. */
export const fcmDataType = z.discriminatedUnion('fcmUpdateEventType', [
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
export type FcmData = z.infer<typeof fcmDataType>;

/** The `extra` of the three Kinlog diary messages, once read as JSON. */
export const KinlogDiaryPushExtra = z.object({
  id: text,
  objectId: text,
  createdAt: z.iso.datetime(),
  updatedAt: z.iso.datetime(),
  startAt: z.iso.datetime(),
  isRepresented: z.boolean().nullable(),
  isWithUs: z.boolean().nullable(),
  coupleObjectId: text,
  writerObjectId: text,
  sealObjectId: text,
  title: text,
});

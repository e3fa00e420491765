import { commitLocalUpdate, type Environment } from 'relay-runtime';
import type { FcmData } from './fcmDataType';

const HISTORY_TYPES: FcmData['fcmUpdateEventType'][] = [
  'CONNECT_COUPLE',
  'INIT_PAIRLO_TIME',
  'CREATE_NEXT_QNA',
  'CREATE_QNA_COMMENT',
  'SAVE_QNA_ANSWER',
  'WRITE_MEMO',
  'PURCHASE_RUBY_PRODUCT',
  'PURCHASE_PEBBLE_PRODUCT',
  'DRAW_PET_SKIN',
  'PURCHASE_OBJET_ITEM',
  'PURCHASE_SPECIAL_OBJET_ITEM',
  'DRAW_DIARY',
  'NAMING_PET',
  'CHANGE_PET_NAME',
  'PURCHASE_MEMBERSHIP_PRODUCT',
  'USE_PAIRLO_TIME_TICKET_ITEM',
  'PAIRLO_TIME',
];

type Input = { environment: Environment; data: FcmData };

/** Marks the alarm list as unread when the message stands in it. */
export const updateIsNewHistoryField = ({ environment, data }: Input) => {
  if (!HISTORY_TYPES.includes(data.fcmUpdateEventType)) return;
  commitLocalUpdate(environment, (store) => {
    store.getRoot().getLinkedRecord('userStatus')?.setValue(true, 'isNewHistory');
  });
};

import {
  ConnectionHandler,
  commitLocalUpdate,
  createOperationDescriptor,
  type Environment,
  type GraphQLTaggedNode,
  getRequest,
  type RecordSourceProxy,
} from 'relay-runtime';
import { coupleQuery } from '../../operations/couple/Couple';
import { qnaQuery } from '../../operations/qna/Qna';
import { userMetadataQuery } from '../../operations/user/User';
import type { FcmData } from './fcmDataType';
import { updateIsNewHistoryField } from './updateIsNewHistoryField';

/** Brings what the app shows up to date with what a message tells of. */
export const applyMessage = (environment: Environment, data: FcmData) => {
  updateIsNewHistoryField({ environment, data });
  commitLocalUpdate(environment, (store) => writeValues(store, data));
  loadNews(environment, data);
};

/** Asks the server for what a message tells of but doesn't bring. */
export const loadNews = (environment: Environment, data: FcmData) => {
  const refresh = (query: GraphQLTaggedNode, variables = {}) => {
    const operation = createOperationDescriptor(getRequest(query), variables, { force: true });
    // `fetchQuery` would join a request that is under way, and that one may have left before the news.
    environment.execute({ operation }).subscribe({ error() {} });
  };
  switch (data.fcmUpdateEventType) {
    case 'UPDATE_COUPLE':
    case 'INIT_PAIRLO_TIME':
    case 'USE_PAIRLO_TIME_TICKET_ITEM':
      refresh(coupleQuery);
      refresh(userMetadataQuery);
      break;
    case 'CREATE_NEXT_QNA':
    case 'PAIRLO_TIME':
      refresh(userMetadataQuery);
      break;
    case 'SAVE_QNA_ANSWER':
      refresh(userMetadataQuery);
      refresh(qnaQuery, { id: data.qnaId });
      break;
    case 'EDIT_QNA_ANSWER':
    case 'CREATE_QNA_COMMENT':
      refresh(qnaQuery, { id: data.qnaId });
      break;
  }
};

const writeValues = (store: RecordSourceProxy, data: FcmData) => {
  const root = store.getRoot();
  const couple = root.getLinkedRecord('couple');
  const writeBalance = (currency: 'pebble' | 'ruby', balance: string) => {
    if (/^\d+$/.test(balance)) couple?.setValue(Number(balance), currency);
  };
  if ('currentPebble' in data) writeBalance('pebble', data.currentPebble);
  if ('currentRuby' in data) writeBalance('ruby', data.currentRuby);
  if ('petName' in data) {
    const pet = couple?.getLinkedRecord('activePet')?.getLinkedRecord('pet');
    pet?.setValue(data.petName, 'petName');
  }
  // The list of questions lacks the new one until a page loads it again.
  if (data.fcmUpdateEventType === 'CREATE_NEXT_QNA')
    ConnectionHandler.getConnection(root, 'QnasList_qnas')?.invalidateRecord();
};

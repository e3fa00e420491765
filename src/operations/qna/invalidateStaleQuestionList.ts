import { ConnectionHandler, commitLocalUpdate, type Environment } from 'relay-runtime';

/**
 * Lets the question pages load their list anew where it is behind: another question is the newest by now, or the
 * partner has answered it unheard.
 */
export const invalidateStaleQuestionList = (environment: Environment, lastQnaNumber: number) =>
  commitLocalUpdate(environment, (store) => {
    const list = ConnectionHandler.getConnection(store.getRoot(), 'QnasList_qnas');
    const newest = list?.getLinkedRecords('edges')?.[0]?.getLinkedRecord('node');
    if (!newest) return;
    const isAnswerMissing =
      newest.getValue('answerStatus') === 'BOTH' && !newest.getLinkedRecord('partnerAnswer');
    if (newest.getValue('number') !== lastQnaNumber || isAnswerMissing) list?.invalidateRecord();
  });

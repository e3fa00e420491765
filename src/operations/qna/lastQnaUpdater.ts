import { commitLocalUpdate, type Environment } from 'relay-runtime';

/** Points the couple's last question, which the home page reads, at the question just saved or reloaded. */
export const lastQnaUpdater = (environment: Environment, qnaId: string) =>
  commitLocalUpdate(environment, (store) => {
    const root = store.getRoot();
    const qna = root.getLinkedRecord('qna', { id: qnaId });
    const lastQna = root.getLinkedRecord('coupleStatus')?.getLinkedRecord('lastQna');
    if (qna && lastQna) lastQna.setLinkedRecord(qna, 'qna');
  });

import type { RecordSourceProxy } from 'relay-runtime';

const addToCount = (store: RecordSourceProxy, qnaId: string, difference: number) => {
  const question = store.get(qnaId);
  const count = question?.getValue('commentCount');
  if (typeof count === 'number') question?.setValue(count + difference, 'commentCount');
};

export const commentCreateUpdater = (store: RecordSourceProxy, qnaId: string) =>
  addToCount(store, qnaId, 1);

export const commentDeleteUpdater = (store: RecordSourceProxy, qnaId: string) =>
  addToCount(store, qnaId, -1);

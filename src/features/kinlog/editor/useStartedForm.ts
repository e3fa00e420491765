import { useLayoutEffect, useRef } from 'react';
import type { KinlogQuery } from '#/__generated__/KinlogQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { kinlogQuery } from '#/operations/kinlog/Kinlog';
import { type KinlogInputDiaryForm, startForm, withoutOwnChanges } from './diaryForm';
import { useKinlogInputDiaryStore } from './useKinlogInputDiaryStore';

/** Fills the form. While it is open, the partner may change the entry, too: what the user hasn't touched follows. */
export const useStartedForm = () => {
  const params = usePageParams(ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE);
  const { kinlog } = useLazyLoadQuery<KinlogQuery>(
    kinlogQuery,
    { input: { id: params?.kinlogData?.kinlog?.id ?? '' } },
    { fetchPolicy: 'store-only' },
  );
  // The server says null of an entry that is yet to be made. That must not begin the form anew, with another id.
  const entry = kinlog ?? undefined;
  const { form, setForm } = useKinlogInputDiaryStore();
  const last = useRef<KinlogInputDiaryForm>(null);
  // Before anything shows: the store may still hold the last entry.
  useLayoutEffect(() => {
    const former = last.current;
    const next = startForm(entry ? { kinlogData: { kinlog: entry } } : params);
    setForm((current) => (former && current ? withoutOwnChanges(next, { former, current }) : next));
    last.current = next;
  }, [entry, params, setForm]);
  return [form, setForm] as const;
};

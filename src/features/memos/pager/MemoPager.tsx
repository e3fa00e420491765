import { useEffect, useEffectEvent, useState } from 'react';
import type { PreloadedQuery } from 'react-relay';
import type { CoupleMemosQuery } from '#/__generated__/CoupleMemosQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { ScreenName } from '#/app/routes/routeNames';
import { useMemoList } from '#/features/memos/useMemoList';
import { CardPager } from '#/ui/pager/CardPager';
import { MemoDetailOrganizer } from './MemoDetailOrganizer';

type Props = {
  memos: PreloadedQuery<CoupleMemosQuery>;
  startMemoId?: string;
  /** Hears which memo is in sight. */
  onShow: (id: string | undefined) => void;
};

export function MemoPager({ memos: queryRef, startMemoId, onShow }: Props) {
  const { memos, loadOlder } = useMemoList(queryRef);
  // A memo that has just been deleted stays in sight while the page closes.
  const [shown, setShown] = useState(memos);
  if (memos.length > shown.length) setShown(memos);

  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      memos.findIndex(({ id }) => id === startMemoId),
    ),
  );
  const shownId = shown[index]?.id;
  const isAtEnd = index === shown.length - 1;
  const reachEnd = useEffectEvent(loadOlder);
  useEffect(() => onShow(shownId), [shownId, onShow]);
  useEffect(() => {
    if (isAtEnd) reachEnd();
  }, [isAtEnd]);

  useEffect(() => {
    track(EventKey.MEMO_DETAIL_ENTER, {
      memo_detail_type: 'page',
      previous_screen: ScreenName.COUPLE_MEMO_LIST_PAGE,
      memo_type: 'memo',
    });
  }, []);

  return (
    <CardPager
      items={shown}
      index={index}
      getKey={({ id }) => id}
      firstAt="left"
      onTurn={setIndex}
      renderCard={(memo) => <MemoDetailOrganizer fragmentKey={memo} />}
    />
  );
}

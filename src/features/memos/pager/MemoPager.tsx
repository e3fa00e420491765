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
  const [shown, setShown] = useState(() => {
    const start = memos.findIndex(({ id }) => id === startMemoId);
    return { index: Math.max(0, start), memo: memos[Math.max(0, start)] };
  });
  const { memo, index } = shown;
  const place = memos.findIndex(({ id }) => id === memo?.id);
  if (place >= 0 && place !== index) setShown({ memo, index: place });
  // One that has been deleted stays in sight until its reader turns away.
  const cards = memo && place < 0 ? memos.toSpliced(index, 0, memo) : memos;
  const shownId = cards[index]?.id;
  const isAtEnd = index === cards.length - 1;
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
      items={cards}
      index={index}
      getKey={({ id }) => id}
      firstAt="left"
      onTurn={(next) => setShown({ index: next, memo: cards[next] })}
      renderCard={(card) => <MemoDetailOrganizer fragmentKey={card} />}
    />
  );
}

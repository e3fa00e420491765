import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, useFragment } from 'react-relay';
import type { CouplePairloTimeFragment$key } from '#/__generated__/CouplePairloTimeFragment.graphql';
import type { ItemFragment$data } from '#/__generated__/ItemFragment.graphql';
import type { ItemsQuery } from '#/__generated__/ItemsQuery.graphql';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { couplePairloTimeFragment } from '#/operations/couple/Couple';
import { itemsQuery } from '#/operations/item/Item';
import { qnasQuery } from '#/operations/qna/Qna';
import { QNA_FETCH_COUNT } from '#/operations/qna/questionModel';
import {
  MineralConfirmModal,
  type MineralConfirmModalHandle,
} from '#/ui/currency/MineralConfirmModal';
import { ItemListContext } from './ItemListContext';
import { ItemListSkeleton } from './ItemListSkeleton';
import { QuestionTicketPopups, type QuestionTicketStep } from './QuestionTicketPopups';
import { useCheckCoupleAnswerLatestQna } from './useCheckCoupleAnswerLatestQna';
import type { Tickets } from './useTickets';

type Props = {
  /** Its tab is the chosen one. */
  isFocused: boolean;
  tickets: Tickets;
};

/** What waits for its use. */
export function UnusedItemStorageOrganizer(props: Props) {
  return (
    <SuspenseOrganizer fallback={<ItemListSkeleton />}>
      <LoadedList {...props} />
    </SuspenseOrganizer>
  );
}

function LoadedList(props: Props) {
  const items = useLoadedQuery<ItemsQuery>(
    itemsQuery,
    { input: { hasUsed: false } },
    { fetchPolicy: 'store-and-network' },
  );
  // As the question list asks for them: another count would cut that list short.
  const qnas = useLoadedQuery<QnasQuery>(qnasQuery, { first: QNA_FETCH_COUNT, last: 0 });
  return items && qnas && <TicketList {...props} itemsQueryRef={items} qnasQueryRef={qnas} />;
}

type ListProps = Props & {
  itemsQueryRef: PreloadedQuery<ItemsQuery>;
  qnasQueryRef: PreloadedQuery<QnasQuery>;
};

const DONE_PAUSE_MS = 300;

function TicketList({ isFocused, tickets, itemsQueryRef, qnasQueryRef }: ListProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { pairloTime } = useFragment<CouplePairloTimeFragment$key>(
    couplePairloTimeFragment,
    useCouple(),
  );
  const isQuestionAnswered = useCheckCoupleAnswerLatestQna(qnasQueryRef);
  const [chosen, setChosen] = useState<{ item: ItemFragment$data; connectionId: string }>();
  const [questionStep, setQuestionStep] = useState<QuestionTicketStep>();
  const pebbles = useRef<MineralConfirmModalHandle>(null);
  const rubies = useRef<MineralConfirmModalHandle>(null);
  const amount = chosen?.item.value ?? 0;

  const onPressItem = (item: ItemFragment$data, connectionId: string) => {
    if (tickets.isBusy) return;
    setChosen({ item, connectionId });
    if (item.type === 'PEBBLE_TICKET') pebbles.current?.open();
    if (item.type === 'RUBY_TICKET') rubies.current?.open();
    if (item.type === 'QNA_TICKET') setQuestionStep(isQuestionAnswered ? 'confirm' : 'refused');
    if (item.type === 'PAIRLO_TIME_TICKET') {
      // The first choice is free.
      const ticket = pairloTime ? { ticketId: item.id, connectionID: connectionId } : undefined;
      navigation.navigate(ScreenName.PAIRLO_TIME_PAGE, ticket);
    }
  };
  const openQuestion = () => {
    setQuestionStep(undefined);
    if (chosen)
      tickets.openQuestion(chosen, () => setTimeout(() => setQuestionStep('done'), DONE_PAUSE_MS));
  };

  return (
    <>
      <ItemListContext
        itemsQueryRef={itemsQueryRef}
        isFocused={isFocused}
        onPressItem={onPressItem}
      />
      <MineralConfirmModal
        ref={pebbles}
        amount={amount}
        title={t('item.pebblePopupTitle')}
        description={t('item.pebblePopupBody')}
        onPressConfirm={() => chosen && tickets.takePebbles(chosen)}
      />
      <MineralConfirmModal
        ref={rubies}
        currencyUsed="ruby"
        amount={amount}
        title={t('item.gemItemPopupTitle')}
        description={t('cashShop.gemDesc')}
        onPressConfirm={() => chosen && tickets.takeRubies(chosen)}
      />
      <QuestionTicketPopups
        step={questionStep}
        onClose={() => setQuestionStep(undefined)}
        onConfirm={openQuestion}
      />
    </>
  );
}

/*
 * Shows the first question of the list to a user who has no partner yet, together with a way to
 * invite one. The outer component supplies the leave handler and the waiting view, LoadedPage
 * starts the queries, and NewestQna reads the members and the question from them. Pressing the
 * invitation is tracked and then opens the connect page.
 */
import { useNavigation } from '@react-navigation/native';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { QnasPaginationFragment$key } from '#/__generated__/QnasPaginationFragment.graphql';
import type { QnasQuery } from '#/__generated__/QnasQuery.graphql';
import type { UserMetadataQuery } from '#/__generated__/UserMetadataQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { QnaOrganizer } from '#/features/questions/card/QnaOrganizer';
import { couple_MeAndPartnerFragment, coupleQuery } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { qnasPaginationFragment, qnasQuery } from '#/operations/qna/Qna';
import { QNA_FETCH_COUNT } from '#/operations/qna/questionModel';
import { userMetadataQuery } from '#/operations/user/User';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { ALL_EDGES } from '#/ui/layout';
import { LeavablePage } from '#/ui/views/LeavablePage';

/** Who has answered alone sees here what is missing: the partner. */
export function InvitationQnaPage() {
  const navigation = useNavigation();
  const leave = () => navigation.goBack();
  // Has a header of its own, so the page can be left before the queries have answered.
  const waiting = (
    <LeavablePage onLeave={leave}>
      <SuspenseOrganizer.DefaultFallback />
    </LeavablePage>
  );
  return (
    <SuspenseOrganizer fallback={waiting}>
      <LoadedPage onLeave={leave} />
    </SuspenseOrganizer>
  );
}

function LoadedPage({ onLeave }: { onLeave: () => void }) {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  // Only the first edge of the answer is used below, so the order of the list decides which
  // question is shown.
  const qnas = useLoadedQuery<QnasQuery>(qnasQuery, { first: QNA_FETCH_COUNT, last: 0 });
  // For the home page below, which goes by it.
  useLoadedQuery<UserMetadataQuery>(userMetadataQuery, {});
  // The content waits for couple and qnas alone; the reference to the metadata is neither kept nor
  // checked.
  return (
    <LeavablePage onLeave={onLeave} edges={ALL_EDGES}>
      {couple && qnas && <NewestQna couple={couple} qnas={qnas} />}
    </LeavablePage>
  );
}

/**
 * These are references to running or finished queries, not their data. Each has to be read with
 * the same query it was loaded with, as NewestQna does.
 */
type Props = { couple: PreloadedQuery<CoupleQuery>; qnas: PreloadedQuery<QnasQuery> };

function NewestQna({ couple, qnas }: Props) {
  const navigation = useNavigation();
  const { width } = useDimensions();
  // The couple may be null, and then members is null as well; that is why the name is read with
  // members?.me further down.
  const members = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    usePreloadedQuery<CoupleQuery>(coupleQuery, couple).couple,
  );
  const list = useFragment<QnasPaginationFragment$key>(
    qnasPaginationFragment,
    usePreloadedQuery<QnasQuery>(qnasQuery, qnas),
  );
  const newest = list.qnas?.edges?.[0]?.node;
  // An empty list, a missing edge and a missing node all end here. The error is thrown while
  // rendering, so an error boundary above takes over; past this line newest is known to exist.
  if (!newest) throw new Error('There is no question yet');

  const invite = () => {
    track(EventKey.COUPLE_INVITE_CLICK, { current_screen: ScreenName.INVITATION_QNA_PAGE });
    navigation.navigate(ScreenName.COUPLE_CONNECT_PAGE);
  };

  return (
    <QnaOrganizer
      qnaFragmentKey={newest}
      isNewSingleUser
      myName={getNickname(members?.me)}
      partnerName=""
      onPressInvite={invite}
      style={{ width }}
    />
  );
}

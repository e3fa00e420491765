/*
 * Leads through the three steps of setting a time: choosing, confirming and done. The couple is
 * loaded first, then PairloTimeOrganizer keeps the current step while the choice itself lies in
 * the store that the steps share. Confirming sends the choice, and only a success turns to the
 * last step. The page also closes by itself when a time turns up that this user did not set.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CouplePairloTimeFragment$key } from '#/__generated__/CouplePairloTimeFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { couplePairloTimeFragment, coupleQuery } from '#/operations/couple/Couple';
import { LoadingView } from '#/ui/loading/LoadingView';
import { StepPager } from '#/ui/pager/StepPager';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { PairloTimeCompletedContext } from './PairloTimeCompletedContext';
import { PairloTimeConfirmTemplate } from './PairloTimeConfirmTemplate';
import { PagerViewType } from './pagerViewType';
import { TimeSelectOrganizer } from './TimeSelectOrganizer';
import { usePairloTimeSetting } from './usePairloTimeSetting';
import { usePairloTimeStore } from './usePairloTimeStore';

/**
 * Loading sits in a component of its own, because a boundary only catches what is thrown or
 * suspended below it.
 */
export function PairloTimePage() {
  return (
    <BackgroundImageView edges={[]}>
      <SuspenseOrganizer isWholePage>
        <LoadedPage />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

function LoadedPage() {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  return couple && <PairloTimeOrganizer coupleQueryRef={couple} />;
}

function PairloTimeOrganizer({ coupleQueryRef }: { coupleQueryRef: PreloadedQuery<CoupleQuery> }) {
  const navigation = useNavigation();
  const ticket = usePageParams(ScreenName.PAIRLO_TIME_PAGE) ?? {};
  const { couple } = usePreloadedQuery<CoupleQuery>(coupleQuery, coupleQueryRef);
  // Throwing ends the render, so the hooks below may follow. An early return would change their
  // number between renders.
  if (!couple) throw new Error('Nobody is signed in');

  const [page, setPage] = useState<PagerViewType>(PagerViewType.PAIRLO_TIME_SELECT);
  const { selectedPairloTime, resetPairloTimeStore } = usePairloTimeStore();
  const [setPairloTime, isSetting] = usePairloTimeSetting(ticket);

  // Reads the ticket without making it a dependency, so new params do not count as another
  // opening.
  const trackOpening = useEffectEvent(() => trackVisit(Boolean(ticket.ticketId)));
  useEffect(() => {
    trackOpening();
    // Handed over as the cleanup, not called here. The store outlives the page, so without this
    // the next visit would start with the old choice.
    return resetPairloTimeStore;
  }, [resetPairloTimeStore]);

  const leave = () => navigation.goBack();

  const { pairloTime } = useFragment<CouplePairloTimeFragment$key>(
    couplePairloTimeFragment,
    couple,
  );
  // Of two who choose at once, the quicker one has chosen for both.
  const isPartnerQuicker =
    pairloTime != null &&
    !ticket.ticketId &&
    !isSetting &&
    page !== PagerViewType.PAIRLO_TIME_COMPLETE;
  // With a ticket there is a time from the start, and the user's own request brings one while it
  // runs and once it is complete, so those cases do not count. Example: no ticket, still choosing,
  // and pairloTime goes from null to 9:00, so the page goes back. Focus is checked at that moment,
  // so a page that is already left does not go back twice.
  useEffect(() => {
    if (isPartnerQuicker && navigation.isFocused()) navigation.goBack();
  }, [isPartnerQuicker, navigation]);

  // The steps have to stand in the order of PagerViewType, 0 to 2, since setPage chooses by place.
  // Swiping is off, so the buttons alone decide which step is shown.
  return (
    <>
      <StepPager step={page} onChangeStep={() => {}} canSwipe={false}>
        <TimeSelectOrganizer
          couple={couple}
          ticketId={ticket.ticketId}
          onPressConfirm={() => setPage(PagerViewType.PAIRLO_TIME_CONFIRM)}
          onPressLeave={leave}
        />
        <PairloTimeConfirmTemplate
          ticketId={ticket.ticketId}
          onPressSetting={() => {
            // The confirming step is mounted before anything is chosen, so the choice can still be
            // null here.
            if (selectedPairloTime)
              setPairloTime(selectedPairloTime, () => setPage(PagerViewType.PAIRLO_TIME_COMPLETE));
          }}
          onPressBack={() => setPage(PagerViewType.PAIRLO_TIME_SELECT)}
          onPressLeave={leave}
        />
        <PairloTimeCompletedContext
          couple={couple}
          isSelectedPage={page === PagerViewType.PAIRLO_TIME_COMPLETE}
          onPressLeave={leave}
        />
      </StepPager>
      <LoadingView visible={isSetting} />
    </>
  );
}

const trackVisit = (isChange: boolean) => {
  track(EventKey.PAIRLO_TIME_SET_SUCCESS, {
    previous_screen: isChange ? 'ItemStoragePage' : 'MainPage',
  });
  if (isChange) track(EventKey.ITEM_INVENTORY_ITEM_USE);
};

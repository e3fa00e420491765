/*
 * Decides whether to open the marketing sheet, in two steps. The outer component fetches the
 * user's agreement and draws nothing until an answer is there; the inner one combines it with the
 * facts from the page and the stored date of the last request, and lets homeStatusRules judge. If
 * the verdict is yes, a timer opens the sheet through its ref and stores today's date.
 */
import { useEffect, useRef, useState } from 'react';
import { fetchQuery, useFragment, useRelayEnvironment } from 'react-relay';
import type { UserAgreementFragment$key } from '#/__generated__/UserAgreementFragment.graphql';
import type {
  UserMeAgreementQuery,
  UserMeAgreementQuery$data,
} from '#/__generated__/UserMeAgreementQuery.graphql';
import { useToday } from '#/app/hooks/useToday';
import { homeStatusRules } from '#/features/home/homeStatusRules';
import { userAgreementFragment, userMeAgreementQuery } from '#/operations/user/User';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { MarketingOrganizer, type MarketingOrganizerHandle } from './MarketingOrganizer';

const OPEN_AFTER_MS = 500;

export type MarketingOfferProps = {
  marketingFacts: Omit<
    Parameters<typeof homeStatusRules.marketingConsentStatus>[0],
    'isUserConsenting' | 'lastAgreementDate'
  >;
};

/** Asks once for consent to marketing messages. */
export function MarketingOffer({ marketingFacts }: MarketingOfferProps) {
  const environment = useRelayEnvironment();
  const [answer, setAnswer] = useState<UserMeAgreementQuery$data>();
  // Fetching in an effect, rather than with a hook that suspends, keeps the page on screen. The
  // empty error handler leaves answer undefined, so after a failure the offer just doesn't appear.
  useEffect(() => {
    // The home page neither waits for this nor fails with it.
    const request = fetchQuery<UserMeAgreementQuery>(
      environment,
      userMeAgreementQuery,
      {},
      { fetchPolicy: 'store-or-network' },
    ).subscribe({ next: setAnswer, error() {} });
    // Stops a late answer from setting state after the component has gone or the environment has
    // changed.
    return () => request.unsubscribe();
  }, [environment]);
  return answer && <Offer marketingFacts={marketingFacts} me={answer.me} />;
}

type Props = MarketingOfferProps & { me: UserMeAgreementQuery$data['me'] };

function Offer({ marketingFacts, me }: Props) {
  const user = useFragment<UserAgreementFragment$key>(userAgreementFragment, me);
  const subset = user?.subset;
  const [lastAsked = '', setLastAsked] = useStoredString(STORAGE.LAST_AGREEMENT_REQUEST_DATE);
  const sheet = useRef<MarketingOrganizerHandle>(null);
  const today = useToday();

  // A user whose subset is not the active one counts as not consenting. When the stored text
  // yields no date, the rules get the day a week from today instead: on the 1st they are given the
  // 8th.
  const { isVisible } = homeStatusRules.marketingConsentStatus({
    ...marketingFacts,
    isUserConsenting:
      subset?.__typename === 'ActiveUserSubset' && subset.agreement.isMarketingAgreementAllowed,
    lastAgreementDate:
      dateTimeUtils.convertToDateFromPlainDateString(lastAsked) ??
      dateTimeUtils.addOneWeekToDate(today),
  });
  // Leaving the page or a changed verdict within the 500 ms cancels the timer, and then no date is
  // stored either.
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => {
      sheet.current?.open();
      // Stored on opening and not on an answer, so a sheet that is closed without a choice counts
      // as asked too. If the new date turns the verdict to no, the sheet stays open, since it
      // holds its own visibility.
      setLastAsked(dateTimeUtils.formatDateToPlainDateString(new Date()));
    }, OPEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isVisible, setLastAsked]);

  return <MarketingOrganizer ref={sheet} currentScreen="HomePage" />;
}

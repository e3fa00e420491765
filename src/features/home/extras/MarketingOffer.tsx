/*
 * Decides whether to ask for marketing consent and opens the sheet for it. MarketingOffer loads
 * the agreement query and mounts Offer once that is there. Offer adds the user's consent and the
 * stored date of the last request to the given facts and leaves the decision to homeStatusRules.
 * Opening the sheet stores today's date, which feeds back into that decision.
 */
import { useEffect, useRef } from 'react';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { UserAgreementFragment$key } from '../../../__generated__/UserAgreementFragment.graphql';
import type { UserMeAgreementQuery } from '../../../__generated__/UserMeAgreementQuery.graphql';
import { useLoadedQuery } from '../../../app/graphql/useLoadedQuery';
import { STORAGE } from '../../../app/storage/storageKeys';
import { useStoredString } from '../../../app/storage/useStored';
import { dateTimeUtils } from '../../../app/utils/dateTimeUtils';
import { userAgreementFragment, userMeAgreementQuery } from '../../../operations/user/User';
import { homeStatusRules } from '../homeStatusRules';
import { MarketingOrganizer, type MarketingOrganizerHandle } from './MarketingOrganizer';

const OPEN_AFTER_MS = 500;

export type MarketingOfferProps = {
  /**
   * The caller supplies these facts; Offer finds the two omitted ones itself, in the query and in
   * storage.
   */
  marketingFacts: Omit<
    Parameters<typeof homeStatusRules.marketingConsentStatus>[0],
    'isUserConsenting' | 'lastAgreementDate'
  >;
};

/** Asks once for consent to marketing messages. */
export function MarketingOffer({ marketingFacts }: MarketingOfferProps) {
  const agreement = useLoadedQuery<UserMeAgreementQuery>(userMeAgreementQuery, {});
  return agreement && <Offer marketingFacts={marketingFacts} agreement={agreement} />;
}

type Props = MarketingOfferProps & { agreement: PreloadedQuery<UserMeAgreementQuery> };

function Offer({ marketingFacts, agreement }: Props) {
  const { me } = usePreloadedQuery<UserMeAgreementQuery>(userMeAgreementQuery, agreement);
  const user = useFragment<UserAgreementFragment$key>(userAgreementFragment, me);
  const subset = user?.subset;
  const [lastAsked = '', setLastAsked] = useStoredString(STORAGE.LAST_AGREEMENT_REQUEST_DATE);
  const sheet = useRef<MarketingOrganizerHandle>(null);

  // A subset other than ActiveUserSubset counts as not consenting. If no date can be read from
  // storage, one a week ahead stands in: its 7 days pass the rule's threshold of 6, whereas
  // today's date gives 0 and fails.
  const { isVisible } = homeStatusRules.marketingConsentStatus({
    ...marketingFacts,
    isUserConsenting:
      subset?.__typename === 'ActiveUserSubset' && subset.agreement.isMarketingAgreementAllowed,
    lastAgreementDate:
      dateTimeUtils.convertToDateFromPlainDateString(lastAsked) ??
      dateTimeUtils.addOneWeekToDate(new Date()),
  });
  // The date is stored when the timer fires, not before, so unmounting within the 500 ms cancels
  // the sheet without counting as asked. Storing it makes isVisible false; the cleanup then clears
  // a timer that has already run, which does nothing.
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => {
      sheet.current?.open();
      setLastAsked(dateTimeUtils.formatDateToPlainDateString(new Date()));
    }, OPEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isVisible, setLastAsked]);

  return <MarketingOrganizer ref={sheet} currentScreen="HomePage" />;
}

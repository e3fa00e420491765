/*
 * Loads the couple's seals in two steps: first the themes they have, then the seals of those
 * themes. The same load runs once on mount and is also returned, so a later call can be answered
 * from the Relay store.
 */
import { useEffect, useEffectEvent } from 'react';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { CalendarCoupleCalendarSealThemesQuery } from '#/__generated__/CalendarCoupleCalendarSealThemesQuery.graphql';
import type { CalendarSealsQuery } from '#/__generated__/CalendarSealsQuery.graphql';
import { scheduleUtils } from '#/features/calendar/scheduleUtils';
import {
  calendarCoupleCalendarSealThemesQuery,
  calendarSealsQuery,
} from '#/operations/calendar/Calendar';

/**
 * Lets Relay answer from its store if the data is there, which is what makes loading ahead pay
 * off.
 */
const OPTIONS = { fetchPolicy: 'store-or-network' } as const;

/** Gives the seals as the server knows them. They are asked for ahead; if that fails, whoever needs them asks anew. */
export const useKinlogSealsQuery = () => {
  const environment = useRelayEnvironment();
  const load = async () => {
    const owned = await fetchQuery<CalendarCoupleCalendarSealThemesQuery>(
      environment,
      calendarCoupleCalendarSealThemesQuery,
      {},
      OPTIONS,
    ).toPromise();
    // The second query takes these ids as its input, so the two can't run side by side. No answer
    // counts as no themes.
    const sealThemeIds = scheduleUtils.getCoupleSealThemesIds(
      owned?.coupleCalendarSealThemes ?? { edges: [] },
    );
    const answer = await fetchQuery<CalendarSealsQuery>(
      environment,
      calendarSealsQuery,
      { input: { sealThemeIds } },
      OPTIONS,
    ).toPromise();
    return answer?.seals ?? { edges: [] };
  };

  // A failure is swallowed here alone; the load that is returned rejects, and its caller has to
  // deal with that. The effect event lets the effect run once and still use the current load.
  const loadAhead = useEffectEvent(() => load().catch(() => {}));
  useEffect(() => {
    loadAhead();
  }, []);
  return load;
};

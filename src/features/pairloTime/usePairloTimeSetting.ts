/*
 * Hands out a function that stores the chosen time and a flag that is true while either of its two
 * mutations runs. A ticket with its list leads to the paid change, anything else to the first
 * setting. Both ways call onSet on completion only, so the caller moves on after the server has
 * agreed, and both report failures through the same helper.
 */
import { useRelayEnvironment } from 'react-relay';
import type { PairloTimeInitializeMutation } from '#/__generated__/PairloTimeInitializeMutation.graphql';
import type { PairloTimeTicketItemMutation } from '#/__generated__/PairloTimeTicketItemMutation.graphql';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { refreshBag, refreshUsedItems } from '#/features/items/refreshBag';
import { i18n } from '#/locales/i18n';
import {
  pairloTimeInitializeMutation,
  pairloTimeTicketItemMutation,
} from '#/operations/pairloTime/PairloTime';
import {
  changedPairloTimeUpdater,
  pairloTimeUpdater,
} from '#/operations/pairloTime/pairloTimeUpdaters';
import { Alert } from '#/platform/alert';
import type { PairloTime } from './usePairloTimeStore';

export type TicketParams = {
  /** The change ticket that pays for another time. */
  ticketId?: string;
  /** The list that the ticket is taken off. */
  connectionID?: string;
};

/** Sets the couple's question time, or changes it with a ticket. */
export const usePairloTimeSetting = ({ ticketId, connectionID }: TicketParams) => {
  const environment = useRelayEnvironment();
  const [initialize, isInitializing] = useMutation<PairloTimeInitializeMutation>(
    pairloTimeInitializeMutation,
  );
  const [changeWithTicket, isChanging] = useMutation<PairloTimeTicketItemMutation>(
    pairloTimeTicketItemMutation,
  );

  const setPairloTime = (pairloTime: PairloTime, onSet: () => void) => {
    const { id, hour, minute } = pairloTime;
    // Both are needed, the id for the input and the list for the connections. With only one of
    // them the call goes on to the first setting, which sends hour and minute instead of the
    // time's id.
    if (ticketId && connectionID) {
      changeWithTicket({
        variables: { connections: [connectionID], input: { id: ticketId, pairloTimeId: id } },
        updater: changedPairloTimeUpdater(pairloTime),
        onCompleted() {
          refreshUsedItems(environment);
          onSet();
        },
        onError(error) {
          showFailure(error);
          // Only this way involves a ticket, so only here is the bag asked for anew after a
          // failure.
          refreshBag(environment);
        },
      });
      return;
    }
    initialize({
      variables: { input: { hour, minute } },
      updater: pairloTimeUpdater,
      onCompleted() {
        // A change with a ticket has returned before this, so it never counts as completing the
        // tutorial.
        trackAttribution(AirbridgeStandardEventKey.COMPLETE_TUTORIAL);
        onSet();
      },
      onError: showFailure,
    });
  };
  return [setPairloTime, isInitializing || isChanging] as const;
};

/**
 * Each failure is captured first, whatever its code; CF0001 alone gets a text of its own here. The
 * constant may stand below the hook because it is read only when a time is being set.
 */
const showFailure = (error: Error) => {
  errorUtils.capture({ error, message: 'set pairlo time' });
  explainFailure({
    CF0001: () => Alert.alert(i18n.t('errors.oops'), i18n.t('trouble.timeTaken')),
  })(error);
};

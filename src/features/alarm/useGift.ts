import { useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { OperationEventItemReceiveMutation } from '#/__generated__/OperationEventItemReceiveMutation.graphql';
import type { OperationEventItemsQuery } from '#/__generated__/OperationEventItemsQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { refreshBag } from '#/features/items/refreshBag';
import { i18n } from '#/locales/i18n';
import {
  operationEventItemReceiveMutation,
  operationEventItemsQuery,
} from '#/operations/operationEventItem/OperationEventItem';
import { operationEventItemReceiveUpdater } from '#/operations/operationEventItem/operationEventItemReceiveUpdater';
import { showSnackbar } from '#/platform/snackbar';

/** Receiving a gift for both. `onGone` runs when it was no longer there. */
export const useGift = ({ onGone }: { onGone: () => void }) => {
  const environment = useRelayEnvironment();
  const [receive] = useMutation<OperationEventItemReceiveMutation>(
    operationEventItemReceiveMutation,
  );
  const [isReceived, setIsReceived] = useState(false);

  const tellGone = () => {
    showSnackbar({ text: i18n.t('broadItem.giftGone'), duration: 'long' });
    fetchQuery<OperationEventItemsQuery>(environment, operationEventItemsQuery, {
      input: { notUsed: true },
    }).subscribe({ error() {} });
    onGone();
  };

  return {
    isReceived,
    hideReceived: () => setIsReceived(false),
    receiveGift: (id: string) =>
      receive({
        variables: { input: { id } },
        optimisticUpdater: (store) => operationEventItemReceiveUpdater(store, id),
        updater: (store) => operationEventItemReceiveUpdater(store, id),
        onCompleted() {
          refreshBag(environment);
          setIsReceived(true);
          track(EventKey.ITEM_POPUP_PAGEVIEW);
        },
        onError: explainFailure({ CF0001: tellGone }),
      }),
  };
};

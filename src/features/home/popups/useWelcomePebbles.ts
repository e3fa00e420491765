import { useRelayEnvironment } from 'react-relay';
import type { RecordSourceProxy } from 'relay-runtime';
import type { UserGetWelcomePebbleMutation } from '#/__generated__/UserGetWelcomePebbleMutation.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { refreshHome } from '#/app/session/refreshHome';
import { getAdRewardOptimisticUpdater } from '#/operations/couple/purse';
import { userGetWelcomePebbleMutation } from '#/operations/user/User';
import { WELCOME_PEBBLES } from '#/rules';

const setWelcomed = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('userStatus')?.setValue(false, 'isWelcomePebbleAvailable');
};

/** Takes the pebbles that greet a new couple. They count at once, as they fly to the balance, and aren't offered again. */
export const useWelcomePebbles = (onReceived: () => void) => {
  const environment = useRelayEnvironment();
  const [getWelcomePebble] = useMutation<UserGetWelcomePebbleMutation>(
    userGetWelcomePebbleMutation,
  );
  return () => {
    const addPebbles = getAdRewardOptimisticUpdater(WELCOME_PEBBLES);
    getWelcomePebble({
      variables: {},
      optimisticUpdater(store) {
        addPebbles(store);
        setWelcomed(store);
      },
      updater: setWelcomed,
      onCompleted: onReceived,
      // Refused are pebbles that have come already, while the connection was lost.
      onError: explainFailure({ CF0001: () => refreshHome(environment) }),
    });
  };
};

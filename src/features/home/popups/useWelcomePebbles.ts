import { useRelayEnvironment } from 'react-relay';
import type { UserGetWelcomePebbleMutation } from '#/__generated__/UserGetWelcomePebbleMutation.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { refreshHome } from '#/app/session/refreshHome';
import { userGetWelcomePebbleMutation } from '#/operations/user/User';
import { WELCOME_PEBBLES } from '#/rules';

type Couple = { id: string; pebble: number };

/** Takes the pebbles that greet a new couple. They count at once, as they fly to the balance. */
export const useWelcomePebbles = ({ id, pebble }: Couple, onReceived: () => void) => {
  const environment = useRelayEnvironment();
  const [getWelcomePebble] = useMutation<UserGetWelcomePebbleMutation>(
    userGetWelcomePebbleMutation,
  );
  return () =>
    getWelcomePebble({
      variables: {},
      optimisticResponse: { getWelcomePebble: { id, pebble: pebble + WELCOME_PEBBLES } },
      onCompleted: onReceived,
      // Refused are pebbles that have come already, while the connection was lost.
      onError: explainFailure({ CF0001: () => refreshHome(environment) }),
    });
};

import type { UserGetWelcomePebbleMutation } from '../../__generated__/UserGetWelcomePebbleMutation.graphql';
import { useMutation } from '../../app/graphql/useMutation';
import { userGetWelcomePebbleMutation } from '../../operations/user/User';

export const WELCOME_PEBBLES = 100;

type Couple = { id: string; pebble: number };

/** Takes the pebbles that greet a new couple. They count at once, as they fly to the balance. */
export const useWelcomePebbles = ({ id, pebble }: Couple, onReceived: () => void) => {
  const [getWelcomePebble] = useMutation<UserGetWelcomePebbleMutation>(
    userGetWelcomePebbleMutation,
  );
  return () =>
    getWelcomePebble({
      variables: {},
      optimisticResponse: { getWelcomePebble: { id, pebble: pebble + WELCOME_PEBBLES } },
      onCompleted: onReceived,
    });
};

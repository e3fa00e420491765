import { useRef } from 'react';
import type { RecordSourceProxy } from 'relay-runtime';
import type { UserGetAttendRewardMutation } from '#/__generated__/UserGetAttendRewardMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { NoAnswerError } from '#/app/errors/failures';
import { useMutation } from '#/app/graphql/useMutation';
import { getAdRewardOptimisticUpdater } from '#/operations/couple/purse';
import { userGetAttendRewardMutation } from '#/operations/user/User';

/** The home page goes on to what comes next. */
const setAttended = (store: RecordSourceProxy) => {
  store.getRoot().getLinkedRecord('userStatus')?.setValue(false, 'isAttendanceAvailable');
};

type Reward = { pebbleAmount: number; isBonus: boolean; hasWatchedAd: boolean };

/** Takes the day's pebbles, once for as long as its popup is open. */
export const useAttendance = (onNoAnswer: () => void) => {
  const isTaken = useRef(false);
  const [attend] = useMutation<UserGetAttendRewardMutation>(userGetAttendRewardMutation);

  return ({ pebbleAmount, isBonus, hasWatchedAd }: Reward) => {
    if (isTaken.current) return;
    isTaken.current = true;
    const addPebbles = getAdRewardOptimisticUpdater(pebbleAmount);
    attend({
      variables: { isBonus },
      optimisticUpdater(store) {
        addPebbles(store);
        setAttended(store);
      },
      updater: setAttended,
      onCompleted: () => track(EventKey.ATTENDANCE_CHECK_SUCCESS, { watch_ad: hasWatchedAd }),
      // Refused are pebbles that have come already, while the connection was lost. The home page asks anew.
      onError(error) {
        if (error instanceof NoAnswerError) onNoAnswer();
        explainFailure({ CF0001() {} })(error);
      },
    });
  };
};

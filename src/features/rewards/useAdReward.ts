import { useEffect, useEffectEvent, useRef } from 'react';
import type { UserGetAdRewardMutation } from '#/__generated__/UserGetAdRewardMutation.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { NoAnswerError } from '#/app/errors/failures';
import { useMutation } from '#/app/graphql/useMutation';
import { getAdRewardOptimisticUpdater } from '#/operations/couple/purse';
import { userGetAdRewardMutation } from '#/operations/user/User';
import { onConnection } from '#/platform/connection';
import { AD_PEBBLES } from '#/rules';
import type { MineralConfirmModalHandle } from '#/ui/currency/MineralConfirmModal';
import type { useRemainAdCount } from './useRemainAdCount';

/** The pebbles for a watched ad. They wait in their popup until they are taken. */
export const useAdReward = ({
  remainAdCount,
  subtractRemainAdCount,
  recount,
}: ReturnType<typeof useRemainAdCount>) => {
  const [getAdReward, isTaking] = useMutation<UserGetAdRewardMutation>(userGetAdRewardMutation);
  const popup = useRef<MineralConfirmModalHandle>(null);
  const isOffered = useRef(false);

  const offer = () => {
    isOffered.current = true;
    popup.current?.open();
  };
  const offerWhatIsOwed = async () => {
    const hasCounted = (await recount()) !== remainAdCount;
    if (hasCounted) return;
    // Nobody sees the popup of a page that has been left.
    if (popup.current) offer();
    else take();
  };
  const take = () => {
    isOffered.current = false;
    getAdReward({
      variables: {},
      optimisticUpdater: getAdRewardOptimisticUpdater(AD_PEBBLES),
      onError(error) {
        explainFailure()(error);
        // The server may have heard of it all the same.
        if (error instanceof NoAnswerError) onConnection(offerWhatIsOwed);
      },
    });
    subtractRemainAdCount();
  };

  // The partner's news can lead away from the popup.
  const leave = useEffectEvent(() => {
    if (isOffered.current) take();
  });
  useEffect(() => () => leave(), []);

  return { popup, offer, take, isTaking };
};

/*
 * Sends the mutation and passes on either a checked meal or an error. One tally accompanies the
 * request from the optimistic update until the popup reports the pebbles, and a retry after a
 * failed request uses the same one. The meal handed to onServed gets an id of its own and a
 * callback that counts its pebbles in the Relay store.
 */
import { useRef } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { commitLocalUpdate } from 'relay-runtime';
import type { UserFeedPetMealMutation } from '#/__generated__/UserFeedPetMealMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { useMutation } from '#/app/graphql/useMutation';
import { createTally } from '#/operations/couple/purse';
import { feedPetMealMutation } from '#/operations/petMeal/User';
import { commonUtils } from '#/utils/commonUtils';
import type { PetMeal } from './PetMealPopup';
import { getPetMealPebbleAmount, isPetMealType } from './petMealResults';
import { useUserPetMealMetadata } from './useUserPetMealMetadata';

type Options = { onServed: (meal: PetMeal) => void; onError: (error: Error) => void };

/** Asks the server for a meal. It decides how the pet likes it. */
export const useFeeding = ({ onServed, onError }: Options) => {
  const environment = useRelayEnvironment();
  // The count is 0 until the server has told. It is only used for the analytics event here and
  // doesn't hold back a request.
  const { availableFeedPetMealCount = 0, refresh } = useUserPetMealMetadata();
  const [feedPetMeal, isFeeding] = useMutation<UserFeedPetMealMutation>(feedPetMealMutation);

  /** Kept until the meal is served: the pebbles of one whose answer got lost may have come by then. */
  const tally = useRef<ReturnType<typeof createTally>>(undefined);

  const feed = () => {
    tally.current ??= createTally();
    // Held in a constant, because onCompleted empties the ref while onUpdatePebble still needs
    // this tally later.
    const count = tally.current;
    feedPetMeal({
      variables: {},
      optimisticUpdater: (store) => count(store),
      onCompleted({ feedPetMeal: served }) {
        // Any completed answer ends the tally, even one that is turned down below. Only onError
        // leaves it for the next press.
        tally.current = undefined;
        // Results are keyed in lower case here, so "JACKPOT" from the server becomes "jackpot"
        // before it is checked.
        const petMealType = served?.result.toLowerCase() ?? '';
        if (!served || !isPetMealType(petMealType)) {
          onError(new Error(`No such meal: ${petMealType}`));
          return;
        }
        track(EventKey.PET_FEED_SUCCESS, {
          pet_feed_result: petMealType,
          possible_pet_feed_count: availableFeedPetMealCount,
          pebble_amount: getPetMealPebbleAmount(petMealType),
        });
        onServed({
          petMealId: commonUtils.randomUUID(),
          petMealType,
          petMealNumber: served.rowNumber,
          url: served.fileUrl ?? '',
          onUpdatePebble: (pebble) =>
            commitLocalUpdate(environment, (store) => count(store, { pebble })),
        });
      },
      onError(error) {
        // The pet may have eaten, and only the answer was lost.
        refresh();
        onError(error);
      },
    });
  };
  return [feed, isFeeding] as const;
};

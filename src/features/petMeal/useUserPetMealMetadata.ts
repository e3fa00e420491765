/*
 * Reads from the Relay store how many meals are left, and refills it from the server. Rendering
 * never fetches; that is left to refresh, which runs on focus, on a new server day and on the
 * return to the foreground. The answer lands in the store and reaches every reader from there,
 * including the rule for ads, which is derived from the same count.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { UserPetMealMetadataQuery } from '#/__generated__/UserPetMealMetadataQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { useAppState } from '#/app/hooks/useAppState';
import { useServerDay } from '#/app/hooks/useServerDay';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { userPetMealMetadataQuery } from '#/operations/petMeal/User';
import { ADDABLE_PET_MEAL_MAX_COUNT } from './petMealResults';

/** How often the pet can still be fed; empty until the server has told. */
export const useUserPetMealMetadata = () => {
  const environment = useRelayEnvironment();
  // Belongs to one use of the hook: it stops a component from fetching twice at once, but not two
  // components.
  const isRefreshing = useRef(false);
  const { userStatus } = useLazyLoadQuery<UserPetMealMetadataQuery>(
    userPetMealMetadataQuery,
    {},
    { fetchPolicy: 'store-only' },
  );

  const refresh = useCallback(() => {
    if (isRefreshing.current) return;
    isRefreshing.current = true;
    // Needed for both endings. If an error left the flag set, this component could never refresh
    // again.
    const end = () => {
      isRefreshing.current = false;
    };
    fetchQuery<UserPetMealMetadataQuery>(environment, userPetMealMetadataQuery, {}).subscribe({
      complete: end,
      error: end,
    });
  }, [environment]);

  // Without a userStatus the spread adds nothing, so the counts are undefined and not 0.
  return { ...userStatus, refresh };
};

export const useAutoRefreshUserPetMealMetadataEffect = () => {
  const { refresh } = useUserPetMealMetadata();
  // Not read by refresh. A change gives useFocusEffect a new callback, which makes it run again on
  // a focused screen.
  const day = useServerDay();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day brings its own meals.
  useFocusEffect(useCallback(refresh, [refresh, day]));
  useAppState({ onForeground: refresh });
};

/** The first meal of the day is free of ads, and with gold every one. */
export const useNeedPetMealAd = () => {
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  // With 5 meals a day the limit is 4: a count of 5 is the free first meal, and 4 needs an ad. An
  // unknown count asks for none.
  const { availableFeedPetMealCount } = useUserPetMealMetadata();
  return (
    !isPremiumCouple &&
    availableFeedPetMealCount !== undefined &&
    availableFeedPetMealCount <= ADDABLE_PET_MEAL_MAX_COUNT
  );
};

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { type Environment, fetchQuery } from 'relay-runtime';
import type { UserRemainAdCountQuery } from '#/__generated__/UserRemainAdCountQuery.graphql';
import { useServerDay } from '#/app/hooks/useServerDay';
import { createUserStore } from '#/app/session/createUserStore';
import { userRemainAdCountQuery } from '#/operations/user/User';

const FRESH_MS = 300_000;

type RemainingAds = {
  remainRewardAdCount: number;
  isLoading: boolean;
  isError: boolean;
  /** Milliseconds, by the phone's clock. */
  updatedAt?: number;
};

const useRemainingAds = createUserStore<RemainingAds>(() => ({
  remainRewardAdCount: 0,
  isLoading: false,
  isError: false,
}));

const load = async (environment: Environment) => {
  useRemainingAds.setState({ isLoading: true, isError: false });
  try {
    const answer = await fetchQuery<UserRemainAdCountQuery>(
      environment,
      userRemainAdCountQuery,
      {},
    ).toPromise();
    const remainRewardAdCount = answer?.userStatus?.remainAdRewardCount ?? 0;
    useRemainingAds.setState({ remainRewardAdCount, updatedAt: Date.now(), isLoading: false });
    return remainRewardAdCount;
  } catch {
    useRemainingAds.setState({ isLoading: false, isError: true });
    return undefined;
  }
};

const refresh = (environment: Environment) => {
  const { isLoading, updatedAt = Number.NEGATIVE_INFINITY } = useRemainingAds.getState();
  const now = Date.now();
  const isOfToday = new Date(updatedAt).getUTCDate() === new Date(now).getUTCDate();
  const isFresh = isOfToday && now - updatedAt < FRESH_MS;
  if (!isLoading && !isFresh) load(environment);
};

/** Until the next answer of the server. */
const subtractRemainAdCount = () =>
  useRemainingAds.setState(({ remainRewardAdCount }) => ({
    remainRewardAdCount: Math.max(0, remainRewardAdCount - 1),
  }));

/** How many ads still bring pebbles today. All pages share the count. */
export const useRemainAdCount = () => {
  const environment = useRelayEnvironment();
  const { remainRewardAdCount, isError, updatedAt, ...state } = useRemainingAds();
  // Before the first answer there is no count, even while nothing has been asked yet.
  const isLoading = state.isLoading || !(updatedAt || isError);
  const day = useServerDay();
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a count that changes may be an old one, or another day's.
    useCallback(() => refresh(environment), [environment, remainRewardAdCount, day]),
  );
  return {
    remainAdCount: isLoading ? undefined : remainRewardAdCount,
    isLoading,
    isError,
    subtractRemainAdCount,
    /** The server's word, whatever was counted here. */
    recount: () => load(environment),
  };
};

/*
 * Supplies the home page's data from the Relay store and decides when to fetch it again. The lazy
 * query gives the first answer and rerenders on store changes; refetch only sends the request, as
 * its result reaches the page through the store. Focus, a new server day and the app's return to
 * the foreground all lead to refetch, which ignores calls while the page is out of focus. One ref
 * holds the running request, so at most one is followed at a time.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import {
  createOperationDescriptor,
  type Environment,
  fetchQuery,
  getRequest,
  type Subscription,
} from 'relay-runtime';
import type {
  UserMetadataQuery,
  UserMetadataQuery$data,
} from '#/__generated__/UserMetadataQuery.graphql';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { useAppState } from '#/app/hooks/useAppState';
import { useServerDay } from '#/app/hooks/useServerDay';
import { userMetadataQuery } from '#/operations/user/User';

/** What the home page decides by, in one flat record. */
const toHomeMetaData = ({ userStatus, coupleStatus }: UserMetadataQuery$data) => {
  // While there is no couple or no question yet, the fallbacks here and below give a complete
  // record: number 1, title '...', an empty date and 'NOBODY' as answer status.
  const { qna, isNextQnaCreatable = false } = coupleStatus?.lastQna ?? {};
  return {
    isNextQnaCreatable,
    lastQnaNumber: qna?.number ?? 1,
    lastQnaTitle: qna?.title ?? '...',
    lastQnaGenerateDate: qna?.generatedAt ?? qna?.createdAt ?? '',
    qnaAnswerStatus: qna?.answerStatus ?? 'NOBODY',
    canSetPairloTime: coupleStatus?.canSetPairloTime ?? false,
    isAttendanceAvailable: userStatus?.isAttendanceAvailable ?? false,
    isWelcomePebbleAvailable: userStatus?.isWelcomePebbleAvailable ?? false,
    isPetEvolutionEnabled: userStatus?.isPetEvolutionEnabled ?? false,
    evolvingPet: userStatus?.evolvePetInfo?.currentPet,
  };
};

export type HomeMetaData = ReturnType<typeof toHomeMetaData>;

const JUST_NOW_MS = 5_000;

/** The app's start brings the answer, and may have opened another tab. */
const isJustLoaded = (environment: Environment) => {
  // The descriptor must carry the same query and empty variables as the lazy query, or the check
  // would look at other data.
  const operation = createOperationDescriptor(getRequest(userMetadataQuery), {});
  const availability = environment.check(operation);
  // Data that is missing or has no fetch time counts as loaded at 0, which makes it far too old.
  // An answer fetched 3,000 ms ago is within the 5,000 ms and counts as just loaded.
  const loadedAt = availability.status === 'available' ? (availability.fetchTime ?? 0) : 0;
  return Date.now() - loadedAt < JUST_NOW_MS;
};

/** Follows the store, and asks the server anew with each day and whenever the page comes back into sight. */
export const useHomeMetaData = () => {
  const environment = useRelayEnvironment();
  const metaData = toHomeMetaData(useLazyLoadQuery<UserMetadataQuery>(userMetadataQuery, {}));
  const isFocused = useIsFocused();
  const [isRefetching, setIsRefetching] = useState(false);
  const request = useRef<Subscription>(undefined);

  const refetch = () => {
    if (!isFocused) return;
    // Dropping the earlier request first keeps its end from clearing isRefetching while the new
    // one is still running.
    request.current?.unsubscribe();
    setIsRefetching(true);
    const end = () => setIsRefetching(false);
    request.current = fetchQuery<UserMetadataQuery>(environment, userMetadataQuery, {}).subscribe({
      complete: end,
      error: end,
    });
  };

  // Only the first focus may skip the fetch; from the second on, even an answer of a second ago is
  // fetched again.
  const isOpening = useRef(true);
  const onFocus = useEffectEvent(() => {
    if (!isOpening.current || !isJustLoaded(environment)) refetch();
    isOpening.current = false;
  });
  const day = useServerDay();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day brings its own.
  useEffect(() => {
    if (!isFocused) return;
    onFocus();
    // Runs on losing focus, on a new day and on unmount. Unsubscribing calls neither complete nor
    // error, so isRefetching changes again only with the next refetch.
    return () => request.current?.unsubscribe();
  }, [isFocused, day]);
  useAppState({ onForeground: refetch });

  return { metaData, refetch, isRefetching };
};

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { KinlogsQuery } from '#/__generated__/KinlogsQuery.graphql';
import { useAppState } from '#/app/hooks/useAppState';
import { kinlogsQuery } from '#/operations/kinlog/Kinlog';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

type Props = {
  today: Date;
  /** What today has brought so far has been looked at. */
  isSeen: boolean;
  onCount: (count: number) => void;
};

/** Asks how many entries today has, whenever home comes into sight. */
export function TodaysEntryCount({ today, isSeen, onCount }: Props) {
  const environment = useRelayEnvironment();
  const tell = useEffectEvent(onCount);
  const ask = useCallback(() => {
    const request = fetchQuery<KinlogsQuery>(
      environment,
      kinlogsQuery,
      { input: { plainDateString: dateTimeUtils.formatDateToPlainDateString(today) }, first: 20 },
      { networkCacheConfig: { force: true } },
    ).subscribe({
      next({ kinlogs }) {
        if (kinlogs) tell(kinlogs.count);
      },
      // The calendar stays as it is.
      error() {},
    });
    return () => request.unsubscribe();
  }, [environment, today]);
  useFocusEffect(ask);
  useAppState({
    onForeground() {
      if (!isSeen) ask();
    },
  });
  return null;
}

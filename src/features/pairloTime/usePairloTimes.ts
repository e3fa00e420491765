import { useEffect, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { PairloTimesQuery } from '#/__generated__/PairloTimesQuery.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { pairloTimesQuery } from '#/operations/pairloTime/PairloTime';
import { onConnectionReturn } from '#/platform/connection';
import { toLocalTime, utcHoursOf } from './timeOfDay';
import type { PairloTime } from './usePairloTimeStore';

/** A wheel on the move passes many hours. */
const REST_MS = 300;

/** The times that the server offers in a local hour; those of the hour before until its answer is there. */
export const usePairloTimes = (localHour: number, { usedItem }: { usedItem: boolean }) => {
  const environment = useRelayEnvironment();
  const [times, setTimes] = useState<readonly PairloTime[]>([]);

  useEffect(() => {
    let isAwaited = true;
    let stopWaiting: (() => void) | undefined;
    const load = async () => {
      const answers = await Promise.all(
        utcHoursOf(localHour).map((hour) =>
          fetchQuery<PairloTimesQuery>(environment, pairloTimesQuery, {
            input: { hour, usedItem },
          }).toPromise(),
        ),
      );
      const offered = answers.flatMap((answer) => answer?.pairloTimes ?? []);
      if (isAwaited) setTimes(offered.filter((time) => toLocalTime(time).hour === localHour));
    };
    const onFailure = (error: Error) => {
      if (!isAwaited) return;
      explainFailure()(error);
      stopWaiting = onConnectionReturn(() => load().catch(() => {}));
    };
    const timer = setTimeout(() => load().catch(onFailure), REST_MS);
    return () => {
      isAwaited = false;
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [environment, localHour, usedItem]);

  return times;
};

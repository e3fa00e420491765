import { useEffect, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { PairloTimesQuery } from '../../__generated__/PairloTimesQuery.graphql';
import { pairloTimesQuery } from '../../operations/pairloTime/PairloTime';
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
    // After a failure the wheel asks again.
    const timer = setTimeout(() => load().catch(() => {}), REST_MS);
    return () => {
      isAwaited = false;
      clearTimeout(timer);
    };
  }, [environment, localHour, usedItem]);

  return times;
};

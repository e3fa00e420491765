/*
 * Turns a local hour into the UTC hours it touches, asks for each of them and joins the answers
 * into one list. The asking starts only after the hour has rested.
 */
import { useEffect, useState } from 'react';
import { useRelayEnvironment } from 'react-relay';
import { fetchQuery } from 'relay-runtime';
import type { PairloTimesQuery } from '#/__generated__/PairloTimesQuery.graphql';
import { explainFailure } from '#/app/errors/explainFailure';
import { askPatiently } from '#/app/graphql/askPatiently';
import { pairloTimesQuery } from '#/operations/pairloTime/PairloTime';
import { toLocalTime, utcHoursOf } from './timeOfDay';
import type { PairloTime } from './usePairloTimeStore';

/** A wheel on the move passes many hours. */
const REST_MS = 300;

/** The times that the server offers in a local hour; those of the hour before until its answer is there. */
export const usePairloTimes = (localHour: number, { usedItem }: { usedItem: boolean }) => {
  const environment = useRelayEnvironment();
  const [times, setTimes] = useState<readonly PairloTime[]>([]);

  useEffect(() => {
    let stop = () => {};
    // One failed request fails the whole round, so half an hour's worth of times is never shown as
    // all.
    const ask = () =>
      Promise.all(
        utcHoursOf(localHour).map((hour) =>
          fetchQuery<PairloTimesQuery>(environment, pairloTimesQuery, {
            input: { hour, usedItem },
          }).toPromise(),
        ),
      );
    const timer = setTimeout(() => {
      stop = askPatiently(ask, {
        onAnswer(answers) {
          const offered = answers.flatMap((answer) => answer?.pairloTimes ?? []);
          // A UTC hour can reach into a neighbouring local one. At 5.5 hours ahead, local hour 9
          // asks for 3 and 4: 3:00 reads 8:30 and drops out, 3:30 reads 9:00 and stays.
          setTimes(offered.filter((time) => toLocalTime(time).hour === localHour));
        },
        onFailure: explainFailure(),
      });
    }, REST_MS);
    // Runs on each new hour and on unmount. Before the timer fires, stop does nothing and clearing
    // the timer is enough; afterwards stop ends the asking.
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [environment, localHour, usedItem]);

  return times;
};

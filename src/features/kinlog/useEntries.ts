import { useEffect, useEffectEvent, useState } from 'react';
import type { KinlogsPaginationQuery } from '#/__generated__/KinlogsPaginationQuery.graphql';
import { useArrivedQuery } from '#/app/graphql/useLoadedQuery';
import { useKinlogsPaginationQueryLoader } from './useKinlogsPaginationQueryLoader';
import { useQuietLoad } from './useQuietLoad';

type Variables = KinlogsPaginationQuery['variables'];

/** Only the first list is waited for. Later ones take its place once they have arrived. */
export const useEntries = (variables: Variables) => {
  const [reference, load, dispose] = useKinlogsPaginationQueryLoader();
  const loadQuietly = useQuietLoad(load);
  useEffect(() => dispose, [dispose]);

  const loadNext = useEffectEvent((next: Variables) => {
    if (reference) return loadQuietly(next);
    load(next);
  });
  const variablesText = JSON.stringify(variables);
  useEffect(() => loadNext(JSON.parse(variablesText)), [variablesText]);

  const [hasStarted, setHasStarted] = useState(false);
  if (useArrivedQuery(reference) && !hasStarted) setHasStarted(true);
  return hasStarted ? reference : null;
};

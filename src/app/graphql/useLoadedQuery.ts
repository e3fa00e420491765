import { useEffect, useState } from 'react';
import { type PreloadedQuery, useQueryLoader } from 'react-relay';
import type { FetchPolicy, GraphQLTaggedNode, OperationType } from 'relay-runtime';

/** A loading animation stays for 300 ms at least, so a quick answer should come before it. */
const PATIENCE_MS = 100;

/** Gives null until a query that is being loaded is there or the wait is worth a loading animation. */
export const useArrivedQuery = <Query extends OperationType>(
  reference: PreloadedQuery<Query> | null | undefined,
): PreloadedQuery<Query> | null => {
  const [shown, setShown] = useState<typeof reference>(null);
  useEffect(() => {
    if (!reference) return;
    const show = () => setShown(reference);
    if (!reference.source) {
      show();
      return;
    }
    const timer = setTimeout(show, PATIENCE_MS);
    const subscription = reference.source.subscribe({ next: show, error: show });
    return () => {
      clearTimeout(timer);
      subscription.unsubscribe();
    };
  }, [reference]);
  return shown && shown === reference ? shown : null;
};

/**
 * Loads a query on mount and when its variables change, and lets go of it on unmount.
 *
 * It belongs inside the `SuspenseOrganizer`, so that trying again after a failure loads anew.
 */
export const useLoadedQuery = <Query extends OperationType>(
  document: GraphQLTaggedNode,
  variables: Query['variables'],
  options?: { fetchPolicy?: FetchPolicy },
): PreloadedQuery<Query> | null => {
  const [reference, load, dispose] = useQueryLoader<Query>(document);

  const variablesText = JSON.stringify(variables);
  const fetchPolicy = options?.fetchPolicy;
  useEffect(() => {
    load(JSON.parse(variablesText), { fetchPolicy });
    return dispose;
  }, [load, dispose, variablesText, fetchPolicy]);

  return useArrivedQuery(reference);
};

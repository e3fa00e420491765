import { useEffect, useEffectEvent, useState } from 'react';
import { NoAnswerError } from '#/app/errors/failures';
import { onConnectionReturn } from '#/platform/connection';

/** As `usePaginationFragment` gives it. */
type List = {
  hasNext: boolean;
  isLoadingNext: boolean;
  loadNext: (count: number, options: { onComplete: (error: Error | null) => void }) => unknown;
};

/**
 * Gives what loads the next page as a list nears its end. One that a lost connection has cut off comes once that is back,
 * and one that was dropped, as the list has come anew meanwhile, at once: its reader stands at the end already, and would
 * take it for the list's own.
 */
export const useNextPage = (
  { hasNext, isLoadingNext, loadNext }: List,
  { count, length }: { count: number; length: number },
) => {
  const [cutOff, setCutOff] = useState<Error>();
  const [lengthBefore, setLengthBefore] = useState<number>();

  const loadNextPage = () => {
    if (!hasNext || isLoadingNext) return;
    loadNext(count, {
      onComplete(error) {
        setCutOff(error instanceof NoAnswerError ? error : undefined);
        setLengthBefore(error ? undefined : length);
      },
    });
  };
  const loadAgain = useEffectEvent(loadNextPage);
  useEffect(() => {
    if (cutOff) return onConnectionReturn(() => loadAgain());
  }, [cutOff]);
  const replaceDropped = useEffectEvent((before?: number) => {
    if (before === length) loadNextPage();
  });
  useEffect(() => replaceDropped(lengthBefore), [lengthBefore]);

  return loadNextPage;
};

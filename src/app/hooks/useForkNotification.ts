import { useState } from 'react';
import { useFirstPress } from '#/ui/hooks/useFirstPress';

const NEXT_FORK_MS = 1_000;

export const STARTING_FORK_COUNT = 0;

type Options<Argument> = {
  forkFunction: (argument: Argument) => void;
  /** From this count on, presses still count but nobody is nudged. */
  forkLimit?: number;
  startingForkCount?: number;
};

/** Counts how often the partner has been nudged. Of presses within a second, only the first one does anything. */
export const useForkNotification = <Argument = void>({
  forkFunction,
  forkLimit = Number.POSITIVE_INFINITY,
  startingForkCount = STARTING_FORK_COUNT,
}: Options<Argument>) => {
  const [forkCount, restoreForkCount] = useState(startingForkCount);
  const firstPress = useFirstPress(NEXT_FORK_MS);

  const fork = (argument: Argument) =>
    firstPress(() => {
      restoreForkCount(forkCount + 1);
      if (forkCount < forkLimit) forkFunction(argument);
    });
  const resetForkCount = () => restoreForkCount(STARTING_FORK_COUNT);
  return [{ fork, resetForkCount, restoreForkCount }, { forkCount }] as const;
};

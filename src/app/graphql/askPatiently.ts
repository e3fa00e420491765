import { NoAnswerError } from '#/app/errors/failures';
import { onConnectionReturn } from '#/platform/connection';

type Outcome<Answer> = {
  onAnswer: (answer: Answer) => void;
  /** Of each try. */
  onFailure?: (error: Error) => void;
};

/**
 * Asks again once the connection is back, until the server has answered. Gives the function that no longer wants the
 * answer, whose request goes on to fill the store.
 */
export const askPatiently = <Answer>(
  ask: () => Promise<Answer>,
  { onAnswer, onFailure }: Outcome<Answer>,
) => {
  let isWanted = true;
  let stopWaiting = () => {};
  const start = () => {
    ask().then(
      (answer) => {
        if (isWanted) onAnswer(answer);
      },
      (error) => {
        if (!isWanted) return;
        if (error instanceof NoAnswerError) stopWaiting = onConnectionReturn(start);
        onFailure?.(error);
      },
    );
  };
  start();
  return () => {
    isWanted = false;
    stopWaiting();
  };
};

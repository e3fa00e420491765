import { NoAnswerError } from './failures';

/** A connection that breaks off is mostly back by then. */
export const PAUSE_MS = 1_000;

/** Asks once more where no answer came, unless the time for both is over. */
export const askTwice = async <Answer>(
  ask: (attempt: 'first' | 'second') => Promise<Answer>,
  limit?: AbortSignal,
): Promise<Answer> => {
  try {
    return await ask('first');
  } catch (error) {
    if (!(error instanceof NoAnswerError) || limit?.aborted) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    return ask('second');
  }
};

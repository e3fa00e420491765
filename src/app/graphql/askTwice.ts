import { NoAnswerError } from '#/app/errors/failures';
import { withinTime } from '#/platform/connection';

/** A connection that breaks off is mostly back by then. */
const PAUSE_MS = 1_000;

/** Asks once more where no answer came, within the time for both. */
export const askTwice = <Answer>(
  time: number,
  ask: (limit: AbortSignal, isSecond: boolean) => Promise<Answer>,
): Promise<Answer> =>
  withinTime(time, async (limit) => {
    try {
      return await ask(limit, false);
    } catch (error) {
      if (!(error instanceof NoAnswerError) || limit.aborted) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      return ask(limit, true);
    }
  });

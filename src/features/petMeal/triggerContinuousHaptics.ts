/*
 * Gives an impact, waits, and calls itself with the time that is left.
 */
import { commonUtils } from '#/utils/commonUtils';

const { haptics } = commonUtils;

type Options = { duration: number; interval: number };

/** Heavy impacts, one after the other. Both times are milliseconds. */
export const triggerContinuousHaptics = async ({ duration, interval }: Options): Promise<void> => {
  const start = performance.now();
  await haptics.impactAsync(haptics.ImpactFeedbackStyle.Heavy);
  await new Promise((resolve) => setTimeout(resolve, interval));
  // With 500 and 100, about 400 are left after the first round, less what the impact itself took.
  const left = duration - (performance.now() - start);
  if (left >= 0) await triggerContinuousHaptics({ duration: left, interval });
};

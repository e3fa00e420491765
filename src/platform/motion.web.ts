/** Whether this user has asked the system for less motion. */
export const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Whether the system itself can move and fade things, without the script. */
export const hasNativeDriver = false;

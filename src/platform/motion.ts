import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const remember = (isAsked: boolean) => {
  isReduced = isAsked;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** Whether this user has asked the system for less motion. */
export const isMotionReduced = () => isReduced;

/** Whether the system itself can move and fade things, without the script. */
export const hasNativeDriver = true;

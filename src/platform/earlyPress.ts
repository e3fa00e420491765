import { type RefObject, useState } from 'react';
import type { ViewProps } from 'react-native';

const FIRST_MOMENT_MS = 400;

/** For what comes in above the rest: in its first moment it can be scrolled, but takes no press. */
export const useNoEarlyPress = (
  _view?: RefObject<unknown>,
  _isNew?: boolean,
): Pick<ViewProps, 'onStartShouldSetResponderCapture'> => {
  const [cameAt] = useState(() => performance.now());
  return {
    onStartShouldSetResponderCapture: () => performance.now() - cameAt < FIRST_MOMENT_MS,
  };
};

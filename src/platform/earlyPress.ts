import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';

const FIRST_MOMENT_MS = 300;

/** For what comes in above the rest: in its first moment, and again with other news, it takes no press. */
export const useNoEarlyPress = (
  _view?: RefObject<unknown>,
  news: unknown = true,
): Pick<ViewProps, 'onStartShouldSetResponderCapture'> => {
  const cameAt = useRef(Number.NEGATIVE_INFINITY);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other news come anew.
  useLayoutEffect(() => {
    cameAt.current = performance.now();
  }, [news]);
  return {
    onStartShouldSetResponderCapture: () => performance.now() - cameAt.current < FIRST_MOMENT_MS,
  };
};

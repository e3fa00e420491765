import { useRef } from 'react';
import type { KeyDownEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { useKinlogsPaginationFragment } from '#/features/kinlog/useKinlogsPaginationFragment';

const PAGE_SIZE = 20;
/** How close to an end, in heights of the list, its next page is asked for. */
const THRESHOLD = 0.1;
const SCROLLING_KEY = /^(Arrow|Page|Home|End)/;

type Paging = Omit<ReturnType<typeof useKinlogsPaginationFragment>, 'data'>;

/**
 * Older days come as the list nears its end; later ones only once it has been touched, since it begins at its top.
 * A list that stands there tells of it once, before any touch, so each touch looks for itself.
 */
export const useTimelinePaging = (paging: Paging) => {
  const isTouched = useRef(false);
  const isAtTop = useRef(true);
  const isAtEnd = useRef(false);

  const loadLater = () => {
    if (!isTouched.current || !paging.hasPrevious || paging.isLoadingPrevious) return;
    paging.loadPrevious(PAGE_SIZE, {
      onComplete() {
        isTouched.current = false;
      },
    });
  };
  const loadOlder = () => {
    if (paging.hasNext && !paging.isLoadingNext) paging.loadNext(PAGE_SIZE);
  };
  const touch = () => {
    isTouched.current = true;
    if (isAtTop.current) loadLater();
    // The page that was asked for on the way here may have failed.
    if (isAtEnd.current) loadOlder();
  };
  const pressKey = ({ nativeEvent }: KeyDownEvent) => {
    if (SCROLLING_KEY.test(nativeEvent.key)) touch();
  };
  return {
    isLoading: paging.isLoadingNext || paging.isLoadingPrevious,
    isAtTop,
    /**
     * For the view around the list: a finger, a mouse's wheel and keys that scroll count as a touch. A finger does as it
     * leaves: days that join while it rests on a row would take the press from it. They would take the focus, too, from
     * whoever walks from row to row by Tab.
     */
    touches: { onTouchEnd: touch, onWheel: touch, onKeyDown: pressKey },
    ends: {
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        const reach = THRESHOLD * layoutMeasurement.height;
        const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
        isAtTop.current = contentOffset.y < reach;
        isAtEnd.current = rest < reach;
      },
      onStartReachedThreshold: THRESHOLD,
      onStartReached: loadLater,
      onEndReachedThreshold: THRESHOLD,
      onEndReached: loadOlder,
    },
  };
};

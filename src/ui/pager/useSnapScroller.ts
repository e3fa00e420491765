import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';

/** Browsers don't tell when scrolling has ended: it has, once nothing has moved for this long. */
const STILL_MS = 120;

type Input = {
  /** The place that the caller has chosen; the scroller follows it. */
  index: number;
  count: number;
  /** The length of one place along the way. */
  size: number;
  horizontal?: boolean;
  /** The user has scrolled to another place, and it stands still there. */
  onSettle: (index: number) => void;
  /** Places are whole pages: told as soon as one is the nearest, still on the move. */
  isPaged?: boolean;
};

/** A scroll view that always comes to rest on one of several equal places. */
export const useSnapScroller = ({
  index,
  count,
  size,
  horizontal = false,
  onSettle,
  isPaged = false,
}: Input) => {
  const scroller = useRef<ScrollViewInstance>(null);
  const offset = useRef(index * size);
  /**
   * While it moves by itself, the places on the way are nobody's choice. Whole pages are only turned by hand: a browser
   * scrolls them, too, to bring something into sight.
   */
  const isOnItsWay = useRef(isPaged);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [nearest, setNearest] = useState(index);

  const placeAt = (at: number) => Math.min(Math.max(Math.round(at / size), 0), count - 1);
  const scrollTo = (place: number, animated: boolean) => {
    const at = place * size;
    scroller.current?.scrollTo(horizontal ? { x: at, animated } : { y: at, animated });
  };

  const settle = () => {
    const place = placeAt(offset.current);
    if (place === index) isOnItsWay.current = isOnItsWay.current && isPaged;
    // A busy phone may pause on the way, which is nobody's choice either.
    else if (isOnItsWay.current) scrollTo(index, true);
    else onSettle(place);
  };
  // The timer outlives the render that started it.
  const latest = useRef({ settle, placeAt, scrollTo });
  useLayoutEffect(() => {
    latest.current = { settle, placeAt, scrollTo };
  });

  useEffect(() => {
    const { placeAt, scrollTo } = latest.current;
    const distance = Math.abs(placeAt(offset.current) - index);
    if (distance === 0) return;
    isOnItsWay.current = true;
    // On the way past a whole page a browser would stop at it.
    scrollTo(index, !isPaged || distance === 1);
  }, [index, isPaged]);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A page under another one is hidden, and scrolled to its start by being so.
    if (nativeEvent.layoutMeasurement.height === 0) return;
    offset.current = horizontal ? nativeEvent.contentOffset.x : nativeEvent.contentOffset.y;
    setNearest(placeAt(offset.current));
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current.settle(), STILL_MS);
    if (isPaged && !isOnItsWay.current) settle();
  };

  /** Shown first, shown again or resized: back to the chosen place at once. */
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 0) scrollTo(index, false);
  };

  /** A finger that pulls ends the way, and where it leaves the scroller is the user's choice. A tap pulls nothing. */
  const pull = () => {
    isOnItsWay.current = false;
  };
  const hand = { onTouchMove: pull, onWheel: pull, onScrollBeginDrag: pull };

  return { scroller, nearest, onScroll, onLayout, hand };
};

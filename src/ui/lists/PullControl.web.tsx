/*
 * Lets a finger pull a sign down over the scroll view, and asks for a refresh if it is let go far
 * enough down. Touch listeners on the box keep the sign's distance in pulled, and a release sets
 * it back to 0. After that the sign stays in sight only while the parent passes refreshing as
 * true.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type RefreshControlProps, View, type ViewStyle } from 'react-native';
import { Spinner } from '#/ui/loading/Spinner';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** How far the sign comes down, and from where on letting go asks. */
const LOWEST = 60;
const ENOUGH = 44;
/** The finger goes further than the sign. */
const RESISTANCE = 0.5;

type Props = RefreshControlProps & { children?: ReactNode };

/** A browser has no sign for a list that is pulled down. The scroll view comes as this one's child. */
export function PullControl({ refreshing, onRefresh, children }: Props) {
  const { main700, mono100, hairline } = usePairloTheme().theme.main.colors;
  const box = useRef<HTMLDivElement>(null);
  // The transition is off while this is above 0, so the sign keeps up with the finger and glides
  // only once it is let go.
  const [pulled, setPulled] = useState(0);

  // An effect event reads the latest pulled and onRefresh, although the listeners are added only
  // once, on mount.
  const onRelease = useEffectEvent(() => {
    if (pulled >= ENOUGH) onRefresh?.();
    setPulled(0);
  });
  useEffect(() => {
    const element = box.current;
    // The scroll view has to be the first child of the box, before the sign.
    const scroller = element?.firstElementChild;
    if (!element || !scroller) return;
    let startY: number | undefined;

    const begin = ({ touches }: TouchEvent) => {
      // Undefined means that this touch does not pull, because the list is scrolled down or
      // several fingers are on it.
      startY = scroller.scrollTop === 0 && touches.length === 1 ? touches[0]?.clientY : undefined;
    };
    const move = (event: TouchEvent) => {
      const y = event.touches[0]?.clientY;
      if (startY === undefined || y === undefined) return;
      // A finger 100 down moves the sign by 50, enough to ask; from 120 on the sign stays at 60.
      const distance = (y - startY) * RESISTANCE;
      if (distance > 0 && event.cancelable) event.preventDefault();
      // Scrolled down first, this finger pulls no more.
      else if (scroller.scrollTop) startY = undefined;
      setPulled(Math.min(Math.max(distance, 0), LOWEST));
    };
    const release = () => onRelease();

    element.addEventListener('touchstart', begin, { passive: true });
    // With a passive listener, preventDefault could not hold back the browser's own scrolling.
    element.addEventListener('touchmove', move, { passive: false });
    element.addEventListener('touchend', release);
    element.addEventListener('touchcancel', release);
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('touchend', release);
      element.removeEventListener('touchcancel', release);
    };
  }, []);

  // At 0 the sign is shifted up by 60, where the box cuts it off; at 60 it rests in its own place.
  const height = refreshing ? LOWEST : pulled;
  return (
    <div ref={box} style={styles.box}>
      {children}
      <View
        aria-busy={refreshing}
        style={[
          styles.sign,
          pulled ? undefined : styles.springing,
          {
            backgroundColor: mono100,
            borderColor: hairline,
            opacity: Math.min(1, height / ENOUGH),
            transform: [{ translateY: height - LOWEST }],
          },
        ]}
      >
        {height > 0 && <Spinner color={main700} />}
      </View>
    </div>
  );
}

const styles = {
  box: {
    display: 'flex',
    flexDirection: 'column',
    flex: 1,
    minHeight: 0,
    position: 'relative',
    overflow: 'hidden',
  },
  sign: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  springing: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
} as const;

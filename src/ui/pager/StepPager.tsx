import { type ReactNode, startTransition, useEffect, useRef, useState } from 'react';
import { type KeyDownEvent, ScrollView, View, type ViewStyle } from 'react-native';
import { useDragTurns, useWheelTurns } from '#/platform/mouse';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { useSnapScroller } from './useSnapScroller';

type Props = {
  /** Counted from 0. */
  step: number;
  onChangeStep: (step: number) => void;
  canSwipe: boolean;
  children: ReactNode[];
};

type Focusable = { focus: (options: { preventScroll: boolean }) => void };

/** Steps side by side, turned by swiping, with the arrow keys or by the caller. */
export function StepPager({ step, onChangeStep, canSwipe, children }: Props) {
  const { width } = useDimensions();
  const { scroller, onScroll, onLayout, hand } = useSnapScroller({
    index: step,
    count: children.length,
    size: width,
    horizontal: true,
    onSettle: onChangeStep,
    isPaged: true,
  });

  // The first step shows at once; the wheels of the others are built while the user types.
  const [builtCount, setBuiltCount] = useState(1);
  useEffect(() => {
    if (builtCount < children.length) startTransition(() => setBuiltCount(builtCount + 1));
  }, [builtCount, children.length]);

  const steps = useRef<(Focusable | null)[]>([]);
  const shown = useRef(step);
  useEffect(() => {
    // The keyboard goes on from the new step, which browsers would else jump to.
    if (step !== shown.current) steps.current[step]?.focus({ preventScroll: true });
    shown.current = step;
  }, [step]);

  const turn = (way: 1 | -1) => {
    if (canSwipe && children[step + way]) onChangeStep(step + way);
  };
  useWheelTurns(scroller, turn);
  useDragTurns(scroller, turn);

  const onKeyDown = (event: KeyDownEvent) => {
    const way = ({ ArrowLeft: -1, ArrowRight: 1 } as const)[event.nativeEvent.key];
    if (!way) return;
    // The browser would scroll, even to a step that can't be swiped to.
    event.preventDefault();
    turn(way);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEnabled={canSwipe}
      onScroll={onScroll}
      onLayout={onLayout}
      {...hand}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {children.map((child, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps never change places
          key={index}
          ref={(view) => {
            steps.current[index] = view as Focusable | null;
          }}
          tabIndex={-1}
          onKeyDown={onKeyDown}
          {...{ inert: index !== step }}
          aria-hidden={index !== step}
          style={[styles.step, { width }]}
        >
          {index < builtCount && child}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = {
  // A flick turns one step, however strong it is.
  step: {
    flex: 1,
    outlineWidth: 0,
    scrollSnapAlign: 'start',
    scrollSnapStop: 'always',
  } as ViewStyle,
};

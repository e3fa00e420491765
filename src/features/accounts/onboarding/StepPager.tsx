import { type ReactNode, useEffect, useRef } from 'react';
import { type KeyDownEvent, ScrollView, View, type ViewInstance } from 'react-native';
import { useDimensions } from '../../../app/hooks/useDimensions';
import { useSnapScroller } from './useSnapScroller';

type Props = {
  /** Counted from 0. */
  step: number;
  onChangeStep: (step: number) => void;
  canSwipe: boolean;
  children: ReactNode[];
};

/** Steps side by side, turned by swiping, with the arrow keys or by the caller. */
export function StepPager({ step, onChangeStep, canSwipe, children }: Props) {
  const { width } = useDimensions();
  const { scroller, onScroll, onLayout } = useSnapScroller({
    index: step,
    count: children.length,
    size: width,
    horizontal: true,
    onSettle: onChangeStep,
  });

  const steps = useRef<(ViewInstance | null)[]>([]);
  const shown = useRef(step);
  useEffect(() => {
    // The keyboard goes on from the new step.
    if (step !== shown.current) steps.current[step]?.focus();
    shown.current = step;
  }, [step]);

  const onKeyDown = ({ nativeEvent: { key } }: KeyDownEvent) => {
    const next = step + ({ ArrowLeft: -1, ArrowRight: 1 }[key] ?? 0);
    if (canSwipe && next !== step && children[next]) onChangeStep(next);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEnabled={canSwipe}
      onScroll={onScroll}
      onLayout={onLayout}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {children.map((child, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps never change places
          key={index}
          ref={(view) => {
            steps.current[index] = view;
          }}
          tabIndex={-1}
          onKeyDown={onKeyDown}
          {...{ inert: index !== step }}
          aria-hidden={index !== step}
          style={[styles.step, { width }]}
        >
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = { step: { flex: 1, outlineWidth: 0 } } as const;

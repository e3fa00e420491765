/*
 * Draws a column of options that snaps row by row, with the middle row as the choice. The parent
 * owns that choice: a settled scroll, a press and a key all end in `choose`, which calls
 * `onChange`, and the new `value` comes back as a prop and gives the index for `useSnapScroller`.
 * Rows are drawn by their distance from the hook's `nearest`, whereas `aria-checked` follows
 * `value`.
 */
import {
  type KeyDownEvent,
  Platform,
  Pressable,
  ScrollView,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { PHONE } from '#/platform/standIn/look';
import { useSnapScroller } from '#/ui/pager/useSnapScroller';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/**
 * The hook, the snap interval and the row style must share this height, or the wheel would come to
 * rest between rows.
 */
const ROW_HEIGHT = 38;
const HEIGHT = 150;

type WheelOption<Value> = { label: string; value: Value };

type Props<Value> = {
  label: string;
  options: readonly WheelOption<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  width: number;
};

/** One of a list by turning a wheel, by pressing a row or with the arrow keys. */
export function WheelPicker<Value extends string | number>({
  label,
  options,
  value,
  onChange,
  width,
}: Props<Value>) {
  const { theme } = usePairloTheme();
  // A `value` that is not among the options gives -1, which becomes 0, so the first row then
  // counts as chosen.
  const chosen = Math.max(
    options.findIndex((option) => option.value === value),
    0,
  );
  const choose = (index: number) => {
    // An index past either end stops there: with 12 options, PageDown from index 9 asks for 14 and
    // gets 11. An empty list gives index -1, so there is no option and no call.
    const option = options[Math.min(Math.max(index, 0), options.length - 1)];
    // Compared with `value` rather than `chosen`, so that row 0 can still be reported when `value`
    // matches no option.
    if (option && option.value !== value) onChange(option.value);
  };
  const { scroller, nearest, onScroll, onLayout, hand } = useSnapScroller({
    index: chosen,
    count: options.length,
    size: ROW_HEIGHT,
    onSettle: choose,
  });

  const onKeyDown = (event: KeyDownEvent) => {
    // Other keys give undefined and keep their usual effect, so Tab still leaves the wheel.
    const steps = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 }[event.nativeEvent.key];
    if (!steps) return;
    event.preventDefault();
    choose(chosen + steps);
  };

  return (
    <View style={[styles.wheel, { width }]}>
      <View
        style={[styles.chosenRow, { borderColor: theme.main.colors.button500 }]}
        pointerEvents="none"
      />
      <ScrollView
        ref={scroller}
        // What scrolls is a stop of the keyboard by itself, so the wheel's name belongs here.
        role="radiogroup"
        aria-label={label}
        tabIndex={0}
        onKeyDown={onKeyDown}
        onLayout={onLayout}
        {...hand}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        style={styles.scroller}
        contentContainerStyle={styles.rows}
      >
        {options.map((option, index) => (
          <Pressable
            key={option.value}
            role="radio"
            aria-checked={index === chosen}
            aria-label={option.label}
            tabIndex={-1}
            onPress={() => choose(index)}
            style={styles.row}
          >
            <Text numberOfLines={1} style={[styles.name, lookAt(index - nearest)]}>
              {option.label}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/** Rows recede from the chosen one as on a drum. */
const lookAt = (rowsAway: number) => {
  // Rows three or more away share the last, invisible look. Two rows below the middle gives a
  // translateY of -8, two above gives 8.
  const look = looks[Math.abs(rowsAway)] ?? looks[3];
  return {
    opacity: look.opacity,
    transform: [{ translateY: -Math.sign(rowsAway) * look.towardsMiddle }, { scaleY: look.height }],
  };
};
const looks = [
  { opacity: 1, height: 1, towardsMiddle: 0 },
  { opacity: 0.45, height: 0.93, towardsMiddle: 2 },
  { opacity: 0.2, height: 0.75, towardsMiddle: 8 },
  { opacity: 0, height: 0.5, towardsMiddle: 24 },
] as const;

/**
 * The padding of (150 - 38) / 2 = 56 lets the first and last rows reach the middle, where the
 * frame lies.
 */
const styles = {
  wheel: { height: HEIGHT },
  chosenRow: {
    position: 'absolute',
    top: (HEIGHT - ROW_HEIGHT) / 2,
    left: 0,
    right: 0,
    height: ROW_HEIGHT + 1,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  // For browsers; phones go by `snapToInterval`.
  scroller: { scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' } as ViewStyle,
  rows: { paddingVertical: (HEIGHT - ROW_HEIGHT) / 2 },
  row: { height: ROW_HEIGHT, justifyContent: 'center', scrollSnapAlign: 'center' } as ViewStyle,
  name: {
    // Phones turn their wheels in their own font by themselves.
    ...(Platform.OS === 'web' && { fontFamily: `KoreanName, ${PHONE.font}` }),
    fontSize: 18,
    textAlign: 'center',
    userSelect: 'none',
    transitionProperty: 'opacity, transform',
    transitionDuration: '120ms',
  },
} as const;

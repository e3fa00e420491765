import { type Ref, useDeferredValue, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, type KeyDownEvent, View, type ViewInstance } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import { showSnackbar } from '#/platform/snackbar';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { SwipePlace, SwipeStrip } from '#/ui/pager/SwipeStrip';
import { CalendarMonth, getMonthHeight } from './CalendarMonth';
import {
  countMonth,
  FIRST_MONTH,
  getYearMonth,
  LAST_MONTH,
  LOAD_DATE,
  monthAt,
  type YearMonth,
} from './months';

export type CalendarHandle = { scrollToMonth: (month: YearMonth) => void };

export type MonthlyProps = {
  onDayPress: (date: Date, isSelected: boolean) => void;
  /** Days are being picked. */
  isSelectMode?: boolean;
  /** The drawn titles of all twelve months, instead of a text. */
  titleHeaders?: readonly ImageSourcePropType[];
  /** Of the text. */
  locale?: LanguageCode;
  calendarWidth?: number;
  initialDate?: Date;
  onMonthChange?: (month: YearMonth) => void;
  calendarRef?: Ref<CalendarHandle>;
};

/** Twenty years of months, turned one by one. Only the one in view and its neighbours are built. */
export function MonthlyGrid({
  onDayPress,
  isSelectMode = false,
  titleHeaders,
  locale,
  calendarWidth: givenWidth,
  initialDate = LOAD_DATE,
  onMonthChange,
  calendarRef,
  isKinlog,
}: MonthlyProps & { isKinlog: boolean }) {
  const { t } = useTranslation();
  const { width } = useDimensions();
  const calendarWidth = givenWidth ?? width;
  const [shown, setShown] = useState(() => countMonth(getYearMonth(initialDate)));
  const [jumps, setJumps] = useState(0);
  // A month is on the move when it comes into view, so its new neighbour waits.
  const built = useDeferredValue(shown, Number.NaN);

  const tellEnd = () => showSnackbar({ text: t('kinlog.outOfRange'), duration: 'long' });
  const turnTo = (count: number) => {
    if (count < FIRST_MONTH || count > LAST_MONTH) return tellEnd();
    if (count === shown) return;
    // On the way past many months the strip would be empty.
    if (Math.abs(count - shown) > 1) setJumps(jumps + 1);
    setShown(count);
    onMonthChange?.(monthAt(count));
  };
  useImperativeHandle(calendarRef, () => ({
    scrollToMonth: (month) => turnTo(countMonth(month)),
  }));
  const grid = useRef<ViewInstance>(null);
  const onKeyDown = (event: KeyDownEvent) => {
    const turn = { ArrowLeft: -1, ArrowRight: 1 }[event.nativeEvent.key];
    if (!turn) return;
    // The day that has the focus goes out of sight, and the next key would go nowhere.
    grid.current?.focus();
    turnTo(shown + turn);
  };

  return (
    <View
      ref={grid}
      tabIndex={-1}
      onKeyDown={onKeyDown}
      style={[styles.grid, { height: getMonthHeight(calendarWidth, Boolean(titleHeaders)) }]}
    >
      <SwipeStrip
        key={jumps}
        place={shown - FIRST_MONTH}
        leftmost={0}
        rightmost={LAST_MONTH - FIRST_MONTH}
        onTurn={(place) => turnTo(FIRST_MONTH + place)}
        onPassEnd={tellEnd}
      >
        {[shown - 1, shown, shown + 1].map(
          (count) =>
            (count === shown || Math.abs(count - built) <= 1) &&
            count >= FIRST_MONTH &&
            count <= LAST_MONTH && (
              <SwipePlace key={count} at={count - FIRST_MONTH} isInSight={count === shown}>
                <View style={styles.month}>
                  <CalendarMonth
                    {...monthAt(count)}
                    onPress={onDayPress}
                    isSelectMode={isSelectMode}
                    isKinlog={isKinlog}
                    titleHeaders={titleHeaders}
                    locale={locale}
                    calendarWidth={calendarWidth}
                  />
                </View>
              </SwipePlace>
            ),
        )}
      </SwipeStrip>
    </View>
  );
}

const styles = { grid: { outlineWidth: 0 }, month: { alignItems: 'center' } } as const;

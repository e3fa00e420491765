import { type Ref, useDeferredValue, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, type KeyDownEvent, View, type ViewInstance } from 'react-native';
import type { LanguageCode } from '#/locales/i18n';
import { showSnackbar } from '#/platform/snackbar';
import { useDimensions } from '#/ui/hooks/useDimensions';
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
import { NeighbourStrip } from './NeighbourStrip';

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

/** Twenty years of months, turned one by one. */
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
  const [opened] = useState(() => countMonth(getYearMonth(initialDate)));
  const [shown, setShown] = useState(opened);
  // Whoever has been together for longer writes of the first day, too.
  const first = Math.min(FIRST_MONTH, opened);
  // A month is on the move when it comes into view, so its new neighbour waits.
  const built = useDeferredValue(shown, Number.NaN);

  const tellEnd = () => showSnackbar({ text: t('kinlog.outOfRange'), duration: 'long' });
  const turnTo = (count: number) => {
    if (count < first || count > LAST_MONTH) return tellEnd();
    if (count === shown) return;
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
      <NeighbourStrip
        shown={shown}
        first={first}
        last={LAST_MONTH}
        onTurn={turnTo}
        onPassEnd={tellEnd}
        draw={(count) =>
          (count === shown || Math.abs(count - built) <= 1) && (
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
          )
        }
      />
    </View>
  );
}

const styles = { grid: { outlineWidth: 0 }, month: { alignItems: 'center' } } as const;

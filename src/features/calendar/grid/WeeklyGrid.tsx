/*
 * Keeps the number of the week in view and turns to another one on a swipe or on a call through
 * calendarRef. Both ways meet in turnTo, which sets the number and tells the parent the new
 * Sunday. NeighbourStrip then draws that week and its neighbours from their numbers.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { showSnackbar } from '#/platform/snackbar';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { CalendarWeek } from './CalendarWeek';
import { NeighbourStrip } from './NeighbourStrip';
import { countWeek, LAST_WEEK, sundayAt } from './weeks';

export type WeekStripHandle = { scrollToWeek: (day: Date) => void };

type Props = {
  onDayPress: (date: Date, isSelected: boolean) => void;
  initialDate: Date;
  /**
   * Told after swipes and calls alike, but not for the week that is shown first.
   */
  onWeekChange: (sunday: Date) => void;
  calendarRef?: Ref<WeekStripHandle>;
};

/** Twenty years of weeks in one row, turned one by one. */
export function WeeklyGrid({ onDayPress, initialDate, onWeekChange, calendarRef }: Props) {
  const { t } = useTranslation();
  const { width } = useDimensions();
  // initialDate counts on the first render only; a later move has to go through scrollToWeek.
  const [shown, setShown] = useState(() => countWeek(initialDate));

  const tellEnd = () => showSnackbar({ text: t('kinlog.outOfRange'), duration: 'long' });
  const turnTo = (count: number) => {
    if (count === shown) return;
    setShown(count);
    onWeekChange(sundayAt(count));
  };
  // Any day of the week will do, as countWeek goes by its Sunday. Without a dependency list the
  // handle is renewed with each render, so turnTo compares with the week now in view.
  useImperativeHandle(calendarRef, () => ({ scrollToWeek: (day) => turnTo(countWeek(day)) }));

  return (
    <View style={{ height: calendarUtils.getRelativeSize({ size: 140, deviceWidth: width }) }}>
      <NeighbourStrip
        shown={shown}
        first={0}
        last={LAST_WEEK}
        onTurn={turnTo}
        onPassEnd={tellEnd}
        draw={(count) => (
          <CalendarWeek sunday={sundayAt(count)} calendarWidth={width} onPress={onDayPress} />
        )}
      />
    </View>
  );
}

import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { showSnackbar } from '#/platform/snackbar';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { SwipePlace, SwipeStrip } from '#/ui/pager/SwipeStrip';
import { CalendarWeek } from './CalendarWeek';
import { countWeek, LAST_WEEK, sundayAt } from './weeks';

export type WeekStripHandle = { scrollToWeek: (day: Date) => void };

type Props = {
  onDayPress: (date: Date, isSelected: boolean) => void;
  initialDate: Date;
  onWeekChange: (sunday: Date) => void;
  calendarRef?: Ref<WeekStripHandle>;
};

/** Twenty years of weeks in one row, turned one by one. */
export function WeeklyGrid({ onDayPress, initialDate, onWeekChange, calendarRef }: Props) {
  const { t } = useTranslation();
  const { width } = useDimensions();
  const [shown, setShown] = useState(() => countWeek(initialDate));
  const [jumps, setJumps] = useState(0);

  const tellEnd = () => showSnackbar({ text: t('kinlog.outOfRange'), duration: 'long' });
  const turnTo = (count: number) => {
    if (count === shown) return;
    // On the way past many weeks the strip would be empty.
    if (Math.abs(count - shown) > 1) setJumps(jumps + 1);
    setShown(count);
    onWeekChange(sundayAt(count));
  };
  useImperativeHandle(calendarRef, () => ({ scrollToWeek: (day) => turnTo(countWeek(day)) }));

  return (
    <View style={{ height: calendarUtils.getRelativeSize({ size: 140, deviceWidth: width }) }}>
      <SwipeStrip
        key={jumps}
        place={shown}
        leftmost={0}
        rightmost={LAST_WEEK}
        onTurn={turnTo}
        onPassEnd={tellEnd}
      >
        {[shown - 1, shown, shown + 1].map(
          (count) =>
            count >= 0 &&
            count <= LAST_WEEK && (
              <SwipePlace key={count} at={count} isInSight={count === shown}>
                <CalendarWeek sunday={sundayAt(count)} calendarWidth={width} onPress={onDayPress} />
              </SwipePlace>
            ),
        )}
      </SwipeStrip>
    </View>
  );
}

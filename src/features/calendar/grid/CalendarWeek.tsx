/*
 * Draws the seven days from a given Sunday on, in a frame at the bottom of the room it gets. The
 * week's own mark decides which month is in full colour, and days of the other month are passed on
 * as dim. Days outside the calendar's range keep their column but stay empty.
 */
import { format } from 'date-fns/format';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Picture } from '#/ui/views/Picture';
import { useWeekData } from './CalendarDataProvider';
import { WeekDay } from './WeekDay';
import { WeekdayNames } from './WeekdayNames';
import { FIRST_DAY, getDaysOfWeek, LAST_DAY, monthOfWeek } from './weeks';

type Props = {
  /**
   * Has to be a Sunday, as the columns stand under fixed names, and at midnight, as a later hour
   * would put LAST_DAY itself out of range.
   */
  sunday: Date;
  calendarWidth: number;
  onPress: (date: Date, isSelected: boolean) => void;
};

/** A week in its frame. Where it spans two months, one of them stands back. */
export function CalendarWeek({ sunday, calendarWidth, onPress }: Props) {
  const { i18n } = useTranslation();
  const unit = calendarUtils.getRelativeSize({ size: 1, deviceWidth: calendarWidth });
  // Shared out as in a month. At a width of 375 and a unit of 1 the day is 53 by 65, and 9 + 26 +
  // 65 + 9 = 109 fits into the 110 below.
  const dayWidth = (calendarWidth - 4 * unit) / 7;
  // A marked January is 0, so only ?? will do here; || would pass it over. Without a mark the
  // Sunday's month counts: in a week from 29 June to 5 July the July days are dim.
  const month = useWeekData(sunday)?.selectedMonth ?? monthOfWeek(sunday).getMonth();
  return (
    <View style={styles.place}>
      <View style={{ height: 110 * unit, paddingVertical: 9 * unit, paddingHorizontal: 2 * unit }}>
        <Picture
          source={CALENDAR_IMAGES.BASIC_LINE_WEEK}
          resizeMode="contain"
          style={[StyleSheet.absoluteFill, styles.frame]}
        />
        <WeekdayNames dayWidth={dayWidth} />
        <View style={styles.row}>
          {getDaysOfWeek(sunday).map((date) => (
            <View key={date.getTime()} style={{ width: dayWidth, height: (dayWidth * 65) / 53 }}>
              {date >= FIRST_DAY && date <= LAST_DAY && (
                <WeekDay
                  date={date}
                  label={format(date, 'PPPP', { locale: DATE_LOCALE_CODES[i18n.language] })}
                  isDim={date.getMonth() !== month}
                  unit={unit}
                  onPress={onPress}
                />
              )}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = {
  place: { flex: 1, justifyContent: 'flex-end' },
  frame: { width: '100%', height: '100%' },
  row: { flexDirection: 'row' },
} as const;

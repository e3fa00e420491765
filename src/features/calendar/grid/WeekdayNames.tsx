/*
 * Draws the row of weekday pictures above the days of a month or a week.
 */
import { format } from 'date-fns/format';
import { View } from 'react-native';
import { CALENDAR_WEEK_IMAGE } from '#/ui/pictures/calendar';
import { Picture } from '#/ui/views/Picture';

/** Sunday to Saturday, each over its column. */
export function WeekdayNames({
  dayWidth,
  marginTop = 0,
}: {
  /**
   * Has to be the width of the days beneath, or names and columns drift apart.
   */
  dayWidth: number;
  marginTop?: number;
}) {
  // 1 January 2023 was a Sunday, so place 0 gives the key Sun; the date serves for nothing else.
  return (
    <View style={{ flexDirection: 'row', marginTop }}>
      {CALENDAR_WEEK_IMAGE.map((source, weekday) => (
        <Picture
          key={format(new Date(2023, 0, weekday + 1), 'EEE')}
          source={source}
          resizeMode="contain"
          style={{ width: dayWidth, height: (dayWidth * 26) / 53 }}
        />
      ))}
    </View>
  );
}

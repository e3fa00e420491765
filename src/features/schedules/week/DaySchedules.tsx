/*
 * Shows one day's schedules as a scrolling list, or a picture with a line of text when the day has
 * none. It keeps no state: a tap or a long press on a row goes straight to the caller's handler,
 * together with the schedule that row was drawn from.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { CalendarScheduleListItem } from '#/features/schedules/CalendarScheduleListItem';
import type { Schedule } from '#/features/schedules/useSchedules';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = {
  schedules: readonly Schedule[];
  onPress: (schedule: Schedule) => void;
  onLongPress: (schedule: Schedule) => void;
};

export function DaySchedules({ schedules, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  const { mono400 } = usePairloTheme().theme.main.colors;
  // An empty array means a day known to be free. A day that is still loading must not get here, or
  // it would be shown as free; DayStrip therefore waits until its schedulesOn returns an array.
  if (!schedules.length)
    return (
      <View style={styles.empty}>
        <Picture
          source={CALENDAR_IMAGES.EMPTY_SCHEDULE}
          resizeMode="contain"
          style={styles.picture}
        />
        <Typography variant="body2Bold" style={{ color: mono400 }}>
          {t('kinlog.emptySchedules')}
        </Typography>
      </View>
    );
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {schedules.map((schedule) => (
        <CalendarScheduleListItem
          key={schedule.id}
          data={schedule}
          onPress={() => onPress(schedule)}
          onLongPress={() => onLongPress(schedule)}
        />
      ))}
    </ScrollView>
  );
}

const styles = {
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, marginBottom: 82 },
  picture: { width: 170, height: 113 },
  // The last row can be scrolled clear of the buttons.
  list: { paddingBottom: 100 },
} as const;

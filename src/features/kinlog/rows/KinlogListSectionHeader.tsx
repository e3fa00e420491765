import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { ICONS } from '#/ui/pictures/icons';
import { DDayText } from '#/ui/text/DDayText';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { KinlogVerticalTimelineImage } from './KinlogVerticalTimelineImage';
import { KINLOG_LIST_ITEM_LEFT_SPACE, TIME_LINE_HEART_ICON_SIZE } from './rowLayout';

/** Opens a day: a heart on the thread, how long the two had been together, and the date. */
export function KinlogListSectionHeader({ date }: { date: Date }) {
  const { t } = useTranslation();
  const { mono600, mono700, red200 } = usePairloTheme().theme.main.colors;
  const { coupleStartDate, coupleLocale } = useGlobalStore();
  const dDay = dateTimeUtils.getDaysDifferenceFromDDay({
    startDateString: coupleStartDate ?? null,
    compareDate: date,
  });
  const isToday = isSameDay(date, useToday());
  return (
    <View role="heading" style={styles.row}>
      <View style={styles.heart}>
        <KinlogVerticalTimelineImage />
        <Picture source={ICONS.HEART_LINE} style={styles.icon} />
      </View>
      <DDayText
        dDay={Math.max(dDay, 0)}
        style={styles.days}
        styles={{
          labelVariant: 'body2Regular',
          label: { color: mono700 },
          dDayVariant: 'body2Bold',
          dDay: { color: mono700 },
        }}
      />
      {isToday && (
        <Typography variant="body2Bold" style={[styles.today, { color: red200 }]}>
          {t('kinlog.today')}
        </Typography>
      )}
      <Typography variant="body3Regular" style={[styles.date, { color: mono600 }]}>
        {coupleLocale === 'fr'
          ? format(date, 'dd/MM')
          : calendarUtils.formatDay(date, coupleLocale)}
      </Typography>
    </View>
  );
}

const styles = {
  row: {
    height: 50,
    paddingLeft: KINLOG_LIST_ITEM_LEFT_SPACE,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
  },
  heart: {
    width: TIME_LINE_HEART_ICON_SIZE,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: TIME_LINE_HEART_ICON_SIZE, height: TIME_LINE_HEART_ICON_SIZE },
  days: { marginLeft: 9, gap: 4 },
  today: { marginLeft: 9 },
  date: { marginLeft: 'auto' },
} as const;

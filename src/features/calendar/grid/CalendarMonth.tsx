/*
 * Draws one month as a page: a title, pictured or in text, over a framed grid of seven columns.
 * Empty places push the first day under its weekday, and the days after it wrap into rows by their
 * width alone. The page's height is worked out apart from the drawing, from the same constants, so
 * that the grid around it can fix its own height.
 */
import { format } from 'date-fns/format';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { calendarUtils } from '#/features/calendar/calendarUtils';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import { defaultLanguage, type LanguageCode } from '#/locales/i18n';
import { CALENDAR_IMAGES } from '#/ui/pictures/calendar';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';
import { CalendarDay, type DayLook } from './CalendarDay';
import { getDaysOfMonth, type YearMonth } from './months';
import { WeekdayNames } from './WeekdayNames';

/** In units of a calendar 375 wide. */
const TITLE_HEIGHT = 110;
/**
 * Has room for six rows, which a month of 31 days needs when it begins on a Saturday (6 + 31 = 37
 * places). With a day of 53 by 65 the names take 9 + 26 and the rows 390, together 425.
 */
const FRAME_HEIGHT = 435;
/**
 * This one isn't multiplied by the unit, so a text title is equally high at any calendar width.
 */
const TEXT_TITLE_HEIGHT = 30;

/**
 * Has to agree with the heights that CalendarMonth draws, or the grid cuts a month off or leaves a
 * gap. With a unit of 1 it gives 110 + 435 = 545 with pictures and 30 + 435 = 465 without.
 */
export const getMonthHeight = (calendarWidth: number, hasPictures: boolean) => {
  const unit = calendarUtils.getRelativeSize({ size: 1, deviceWidth: calendarWidth });
  return (hasPictures ? TITLE_HEIGHT * unit : TEXT_TITLE_HEIGHT) + FRAME_HEIGHT * unit;
};

/**
 * memo compares these one by one by identity, so an onPress made anew on each render would draw
 * the month again each time.
 */
type Props = DayLook &
  YearMonth & {
    /**
     * Read by the month from 0 on, so January's picture has to come first.
     */
    titleHeaders?: readonly ImageSourcePropType[];
    locale?: LanguageCode;
  };

/** It is drawn again only when one of its own values changes, not with every turn of the calendar. */
export const CalendarMonth = memo(function CalendarMonth({
  year,
  month,
  titleHeaders,
  locale = defaultLanguage,
  ...look
}: Props) {
  const { i18n, t } = useTranslation();
  const { calendarWidth } = look;
  const unit = calendarUtils.getRelativeSize({ size: 1, deviceWidth: calendarWidth });
  // The frame's padding of 2 units on either side comes off first, so that seven days fill a row.
  // At a width of 375 and a unit of 1 that is 371 / 7 = 53, which makes the height 65.
  const dayWidth = (calendarWidth - 4 * unit) / 7;
  const size = { width: dayWidth, height: (dayWidth * 65) / 53 };

  const first = new Date(year, month, 1);
  // getDay counts from Sunday as 0: a month that begins on a Wednesday gets three empty places,
  // one that begins on a Sunday gets none.
  const emptyPlaces = Array.from({ length: first.getDay() }, () => undefined);
  const title = t('kinlog.localeYear', {
    year,
    month: format(first, 'LLL', { locale: DATE_LOCALE_CODES[locale] }),
  });
  // The days' labels follow the app's language, even where the locale prop gives the title's month
  // name another.
  const dates = DATE_LOCALE_CODES[i18n.language];
  return (
    <View style={{ width: calendarWidth }}>
      {titleHeaders ? (
        <Picture
          source={titleHeaders[month]}
          label={title}
          resizeMode="contain"
          style={{ width: calendarWidth, height: TITLE_HEIGHT * unit }}
        />
      ) : (
        <View role="heading" style={styles.title}>
          <Typography variant="title3Bold">{title}</Typography>
        </View>
      )}
      <View style={{ height: FRAME_HEIGHT * unit, paddingHorizontal: 2 * unit }}>
        <Picture
          source={CALENDAR_IMAGES.BASIC_LINE_MONTH}
          resizeMode="contain"
          style={[StyleSheet.absoluteFill, { width: '100%', height: '100%' }]}
        />
        <WeekdayNames dayWidth={dayWidth} marginTop={9 * unit} />
        <View style={styles.days}>
          {[...emptyPlaces, ...getDaysOfMonth({ year, month })].map((date, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a month's days never change places
            <View key={place} style={size}>
              {date && (
                <CalendarDay
                  {...look}
                  date={date}
                  label={format(date, 'PPPP', { locale: dates })}
                />
              )}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
});

const styles = {
  title: { height: TEXT_TITLE_HEIGHT, justifyContent: 'center' },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
} as const;

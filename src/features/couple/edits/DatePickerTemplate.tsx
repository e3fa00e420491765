/*
 * Shows a date as large text inside a ring, with wheels below to change it. It keeps no date of
 * its own: a turn of the wheels goes to `onChangeDate`, and the new date comes back through
 * `date`.
 */
import { format } from 'date-fns/format';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { DATE_LOCALE_CODES } from '#/locales/dateLocales';
import type { LanguageCode } from '#/locales/i18n';
import { IMAGES } from '#/ui/pictures/couple';
import { Typography } from '#/ui/text/Typography';
import { Space } from '#/ui/views/FittedColumn';
import { Picture } from '#/ui/views/Picture';
import { DateWheels } from '#/ui/wheels/DateWheels';

type Props = {
  title: string;
  date?: Date;
  onChangeDate: (date: Date) => void;
  locale: LanguageCode;
  style?: StyleProp<ViewStyle>;
};

/**
 * 5 March 2024 reads `2024년 03월 5일` in Korean and `2024 March 05` in English. The Korean pattern
 * needs no locale, as it has digits and fixed letters only; the other one spells out the month.
 */
const writeDate = (date: Date, locale: LanguageCode) =>
  locale === 'ko'
    ? format(date, 'yyyy년 MM월 d일')
    : format(date, 'yyyy LLLL dd', { locale: DATE_LOCALE_CODES[locale] });

/** A day up to today, written out and circled by hand. */
export function DatePickerTemplate({ title, date, onChangeDate, locale, style }: Props) {
  const today = useToday();
  const shown = date ?? today;
  return (
    <View style={[styles.column, style]}>
      <Typography variant="title1Bold" role="heading">
        {title}
      </Typography>
      <Space height={21} />
      <View style={styles.ring}>
        <Picture source={IMAGES.DATE_RING} style={[StyleSheet.absoluteFill, styles.ringPicture]} />
        <Typography variant="heading2" aria-live="polite">
          {writeDate(shown, locale)}
        </Typography>
      </View>
      <View style={styles.rest} />
      <DateWheels date={shown} latest={today} languageCode={locale} onChange={onChangeDate} />
    </View>
  );
}

/**
 * `rest` takes the spare height between ring and wheels, up to 157, and shrinks to nothing where
 * the parent's style gives the column no extra height.
 */
const styles = {
  column: { alignItems: 'center' },
  ring: { width: 290, height: 78, alignItems: 'center', justifyContent: 'center' },
  ringPicture: { width: 290, height: 78 },
  rest: { flexGrow: 1, maxHeight: 157 },
} as const;

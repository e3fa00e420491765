import { View } from 'react-native';
import { dateTimeUtils } from '../../../app/utils/dateTimeUtils';
import { type DatePart, datePartsBeside, partOf, turnDate } from './turnDate';
import { WheelPicker } from './WheelPicker';

const WIDTHS = { year: 90, month: 90, day: 70 };

type Props = { date: Date; latest: Date; languageCode: string; onChange: (date: Date) => void };

/** A day on three wheels, named and ordered as the language does it. */
export function DateWheels({ date, latest, languageCode, onChange }: Props) {
  const locale = dateTimeUtils.getPickerLocale(languageCode).replace('_', '-');
  const options = datePartsBeside(date, latest);

  return (
    <View style={styles.wheels}>
      {orderIn(locale).map((part) => {
        const name = namesIn(locale, part);
        return (
          <WheelPicker
            key={part}
            label={partNameIn(locale, part)}
            options={options[part].map((value) => ({ value, label: name(value) }))}
            value={partOf(date, part)}
            onChange={(value) => onChange(turnDate(date, part, value, latest))}
            width={WIDTHS[part]}
          />
        );
      })}
    </View>
  );
}

const FORMATS = {
  year: { year: 'numeric' },
  month: { month: 'short' },
  day: { day: 'numeric' },
} as const;

const orderIn = (locale: string) =>
  new Intl.DateTimeFormat(locale, { year: 'numeric', month: 'short', day: 'numeric' })
    .formatToParts()
    .map(({ type }) => type)
    .filter((type): type is DatePart => type in FORMATS);

const namesIn = (locale: string, part: DatePart) => {
  const { format } = new Intl.DateTimeFormat(locale, FORMATS[part]);
  return (value: number) =>
    format(
      new Date(
        part === 'year' ? value : 2000,
        part === 'month' ? value - 1 : 0,
        part === 'day' ? value : 1,
      ),
    );
};

const partNameIn = (locale: string, part: DatePart) =>
  new Intl.DisplayNames(locale, { type: 'dateTimeField' }).of(part) ?? part;

const styles = { wheels: { flexDirection: 'row', justifyContent: 'center', gap: 10 } } as const;

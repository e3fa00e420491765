/*
 * Draws one pressable day of the week strip from the marks stored under its date. Today and the
 * chosen day both get a ring: the chosen one's keeps the picture's own colour, while today's is
 * tinted as long as another day is chosen. The week above decides on dimness and size, and a press
 * goes back to it with the date.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useToday } from '#/app/hooks/useToday';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { useDayData } from './CalendarDataProvider';
import { CalendarSeal } from './CalendarSeal';
import { DayNumber } from './DayNumber';
import { ExtraMarker } from './ExtraMarker';
import { SelectionRing } from './SelectionRing';

type Props = {
  date: Date;
  label: string;
  /** It belongs to the month that the week's chosen day isn't in. */
  isDim: boolean;
  /**
   * Worked out once by the week, so that the sizes of all its days agree.
   */
  unit: number;
  onPress: (date: Date, isSelected: boolean) => void;
};

/** A day of the week strip: the chosen one has the ring, and its seal moves. */
export function WeekDay({ date, label, isDim, unit, onPress }: Props) {
  const { t } = useTranslation();
  const { mono500, mono800 } = usePairloTheme().theme.main.colors;
  const data = useDayData(date);
  const isToday = isSameDay(date, useToday());
  // Goes out with a press as the state before it. A day without marks counts as not chosen.
  const isSelected = data?.isSelected ?? false;
  // The longer label and the extra marker both hang on the seal: a day with a new event but no
  // seal shows neither.
  const seal = data?.sealInfo;

  return (
    <Pressable
      role="button"
      aria-label={seal ? `${label}, ${t('home.tabKinlog')}` : label}
      aria-current={isSelected ? 'date' : undefined}
      onPress={() => onPress(date, isSelected)}
      style={styles.day}
    >
      {(isToday || isSelected) && (
        <SelectionRing date={date} tintColor={isSelected ? undefined : mono500} />
      )}
      <DayNumber date={date} color={isDim ? mono500 : mono800} />
      {seal && (
        <>
          <CalendarSeal
            key={`${seal.themeType}-${seal.sealType}`}
            seal={seal}
            size={45 * unit}
            isPlaying={isSelected}
          />
          <ExtraMarker {...data} unit={unit} />
        </>
      )}
    </Pressable>
  );
}

const styles = {
  day: { flex: 1 },
} as const;

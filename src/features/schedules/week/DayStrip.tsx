import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isSameWeek } from 'date-fns/isSameWeek';
import { useTranslation } from 'react-i18next';
import { NeighbourStrip } from '#/features/calendar/grid/NeighbourStrip';
import { FIRST_DAY, LAST_DAY } from '#/features/calendar/grid/weeks';
import type { Schedule } from '#/features/schedules/useSchedules';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { DaySchedules } from './DaySchedules';

/** Days are counted from the first one that can be turned to. */
const countDay = (day: Date) => differenceInCalendarDays(day, FIRST_DAY);
const LAST_COUNT = countDay(LAST_DAY);

type Props = {
  day: Date;
  /** Of the week that has been loaded; nothing before that. */
  schedulesOn: (day: Date) => readonly Schedule[] | undefined;
  hasFailed: boolean;
  onTurn: (day: Date) => void;
  onPress: (schedule: Schedule) => void;
  onLongPress: (schedule: Schedule) => void;
};

/** One day's schedules, and its neighbours' beside them. */
export function DayStrip({ day, schedulesOn, hasFailed, onTurn, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  const { mono600 } = usePairloTheme().theme.main.colors;

  const drawDay = (count: number) => {
    const drawn = addDays(FIRST_DAY, count);
    // A neighbour may lie in a week that hasn't been loaded.
    if (!isSameWeek(drawn, day)) return null;
    const schedules = schedulesOn(drawn);
    if (schedules)
      return <DaySchedules schedules={schedules} onPress={onPress} onLongPress={onLongPress} />;
    return (
      hasFailed && (
        <Typography variant="body2Bold" style={[styles.trouble, { color: mono600 }]}>
          {t('trouble.noConnection')}
        </Typography>
      )
    );
  };
  return (
    <NeighbourStrip
      shown={countDay(day)}
      first={0}
      last={LAST_COUNT}
      onTurn={(count) => onTurn(addDays(FIRST_DAY, count))}
      draw={drawDay}
    />
  );
}

const styles = { trouble: { marginTop: 40, marginHorizontal: 40 } } as const;

import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isSameWeek } from 'date-fns/isSameWeek';
import { useTranslation } from 'react-i18next';
import { FIRST_DAY, LAST_DAY } from '#/features/calendar/grid/weeks';
import type { Schedule } from '#/features/schedules/useSchedules';
import { SwipePlace, SwipeStrip } from '#/ui/pager/SwipeStrip';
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
  const place = countDay(day);
  return (
    <SwipeStrip
      place={place}
      leftmost={0}
      rightmost={LAST_COUNT}
      onTurn={(count) => onTurn(addDays(FIRST_DAY, count))}
    >
      {[place - 1, place, place + 1].map((count) => {
        const ofDay = schedulesOn(addDays(FIRST_DAY, count));
        const isLoaded = count === place || isSameWeek(addDays(FIRST_DAY, count), day);
        return (
          <SwipePlace key={count} at={count} isInSight={count === place}>
            {ofDay && isLoaded && (
              <DaySchedules schedules={ofDay} onPress={onPress} onLongPress={onLongPress} />
            )}
            {!ofDay && hasFailed && count === place && (
              <Typography variant="body2Bold" style={[styles.trouble, { color: mono600 }]}>
                {t('trouble.noConnection')}
              </Typography>
            )}
          </SwipePlace>
        );
      })}
    </SwipeStrip>
  );
}

const styles = { trouble: { marginTop: 40, marginHorizontal: 40 } } as const;

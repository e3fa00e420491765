import { Typography } from '#/ui/text/Typography';

/** In the upper left of a day, whether it stands in a month or a week. */
export function DayNumber({ date, color }: { date: Date; color: string }) {
  return (
    <Typography variant="body4" textAlign="left" style={[styles.number, { color }]}>
      {date.getDate()}
    </Typography>
  );
}

const styles = {
  number: {
    position: 'absolute',
    top: 6,
    left: 7,
    fontFamily: 'GyeonggiBatangB',
    fontSize: 10,
    letterSpacing: 0.2,
  },
} as const;

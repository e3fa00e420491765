import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** A process of its own, because a zone holds from its start on. */
const dateIn = (TZ: string, startAt: string) =>
  execFileSync(
    process.execPath,
    [
      '--input-type=module',
      '-e',
      `import { sameClockHere } from ${JSON.stringify(join(__dirname, 'sameClockHere.ts'))};
      const day = sameClockHere(new Date('${startAt}'));
      console.log(day.toISOString(), day.getDate());`,
    ],
    { env: { ...process.env, TZ, NODE_OPTIONS: '--disable-warning=ExperimentalWarning' } },
  )
    .toString()
    .trim();

test.each([
  ['Asia/Seoul', '2024-01-10T00:00:00.000Z', '2024-01-09T15:00:00.000Z 10'],
  ['America/New_York', '2024-01-10T00:00:00.000Z', '2024-01-10T05:00:00.000Z 10'],
  ['America/New_York', '2024-07-10T00:00:00.000Z', '2024-07-10T04:00:00.000Z 10'],
  // The clocks are put forward two hours after this midnight.
  ['Australia/Sydney', '2024-10-06T00:00:00.000Z', '2024-10-05T14:00:00.000Z 6'],
])('in %s, %s is the midnight of its date', (zone, startAt, shown) =>
  expect(dateIn(zone, startAt)).toBe(shown),
);

/*
 * Checks the way from local hours to UTC hours and back by faking the zone, so that the results
 * don't hang on the machine that runs the tests.
 */
import { toLocalText, toLocalTime, utcHoursOf } from './timeOfDay';

/**
 * The platform counts minutes behind UTC, so the sign is turned: 9 hours ahead becomes -540.
 */
const zoneAhead = (hours: number) =>
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-hours * 60);

test.each([
  { zone: 9, hour: 21, asked: [12] },
  { zone: -5, hour: 21, asked: [2] },
  { zone: 5.5, hour: 9, asked: [3, 4] },
  { zone: 5.5, hour: 5, asked: [23, 0] },
  { zone: -3.5, hour: 23, asked: [2, 3] },
  { zone: 14, hour: 0, asked: [10] },
])('$zone hours ahead of UTC, the hour $hour is asked for as $asked', ({ zone, hour, asked }) => {
  zoneAhead(zone);
  expect(utcHoursOf(hour)).toEqual(asked);
  // For 5.5 and hour 9, 3:30 UTC is the one that reads 9:00 sharp.
  const times = asked.flatMap((utc) => [0, 30].map((minute) => ({ hour: utc, minute })));
  expect(times.map(toLocalTime)).toContainEqual({ hour, minute: 0 });
});

test.each([
  { zone: 9, hour: 12, minute: 5, locale: 'EN', text: 'PM 9:05' },
  { zone: -5, hour: 0, minute: 30, locale: null, text: 'PM 7:30' },
  { zone: 0, hour: 0, minute: 30, locale: 'XX', text: 'AM 12:30' },
])('$hour:$minute reads $text', ({ zone, locale, text, ...time }) => {
  zoneAhead(zone);
  expect(toLocalText(time, locale)).toBe(text);
});

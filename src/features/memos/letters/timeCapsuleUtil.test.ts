/*
 * Checks the countdown label and the opening rule together, on the same dates.
 */
import { timeCapsuleUtil } from './timeCapsuleUtil';

/**
 * A fixed now keeps the results independent of the clock.
 */
const now = new Date('2026-12-23T12:00:00Z');
const inSeconds = (seconds: number) => new Date(now.getTime() + seconds * 1000).toISOString();
const HOUR = 3600;

// The 9.9 seconds are floored to 09. At 0 the label has run out but the letter is still closed.
test.each([
  { left: 5 * HOUR + 7 * 60 + 9.9, label: '0 Days 05:07:09', isOpen: false },
  { left: 40 * 24 * HOUR + 30, label: '40 Days 00:00:30', isOpen: false },
  { left: 0, label: '0 Days 00:00:00', isOpen: false },
  { left: -1, label: '0 Days 00:00:00', isOpen: true },
])('$left seconds before its date a letter says $label', ({ left, label, isOpen }) => {
  const date = inSeconds(left);
  expect(timeCapsuleUtil.countDown(date, now)).toBe(label);
  expect(timeCapsuleUtil.checkTimeCapsuleFeatureVisible({ dateLeft: now, dateRight: date })).toBe(
    isOpen,
  );
});

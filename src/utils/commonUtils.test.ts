/*
 * Pins down the edges of the helpers for prices, sorted dates, masking and shortening: equal
 * values, exact limits and both ends of a list.
 */
import { commonUtils } from './commonUtils';
import { stringUtil } from './stringUtil';

// Percents are rounded down: 101 off 300 is 33.67 and becomes 33. A price above the original
// counts as no discount.
test.each([
  [100, 100, 0],
  [120, 100, 0],
  [70, 100, 30],
  [90, 100, 10],
  [199, 300, 33],
])('%d instead of %d is %d %% off', (saleCost, originalCost, percent) => {
  expect(commonUtils.getDiscountRate({ saleCost, originalCost })).toBe(percent);
});

// An equal date goes before its twin, so 2024-03-07 lands at 1, not 2.
test.each([
  ['2024-03-09', 0],
  ['2024-03-07', 1],
  ['2024-03-06', 2],
  ['2024-03-01', 3],
])('an item of %s belongs at %d', (day, index) => {
  const dates = ['2024-03-08', '2024-03-07', '2024-03-05'].map((text) => new Date(text));
  const targetDate = new Date(day);
  expect(commonUtils.findInsertIndexForDescendingDates({ targetDate, dates })).toBe(index);
});

test('masks long texts under the given names, however deep in records', () => {
  const obj = { text: 'hello world', id: 'hello world', input: { text: 'hello you', count: 7 } };
  expect(stringUtil.maskObjectStrings({ obj, maskKeys: ['text'] })).toEqual({
    text: 'h...d',
    id: 'hello world',
    input: { text: 'h...u', count: 7 },
  });
});

// Exactly 15 letters stay whole. The couple emoji counts as one letter: after 14 others it still
// fits, after 15 it is dropped.
test.each([
  ['Picnic', 'Picnic'],
  ['Fifteen letters', 'Fifteen letters'],
  ['Breakfast at the lake', 'Breakfast at th...'],
  ['Dinner with us 👩‍❤️‍👨 two', 'Dinner with us ...'],
  ['Dinner with u 👩‍❤️‍👨 two', 'Dinner with u 👩‍❤️‍👨...'],
])('%s is told as %s', (text, told) => {
  expect(commonUtils.formatEllipsisText({ text, maxLength: 15 })).toBe(told);
});

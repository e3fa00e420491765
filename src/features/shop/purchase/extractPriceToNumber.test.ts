import { extractPriceToNumber } from './extractPriceToNumber';

test.each([
  ['$1.99', 1.99],
  ['1,99\u00a0€', 1.99],
  ['1.234,50 €', 1234.5],
  ['2,900원', 2900],
  ['¥1,000', 1000],
  ['free', undefined],
  ['', undefined],
])('%s is %s', (price, number) => {
  expect(extractPriceToNumber(price)).toBe(number);
});

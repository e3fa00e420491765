import { objetOffer } from './objetOffer';

const FREE = 'LIMITED_AND_FREE_FOR_PAIRLO_GOLD';

test.each([
  { eventType: 'NORMAL', isGold: true, pebble: 45, amount: 45, isPebblesLacked: false },
  { eventType: 'NORMAL', isGold: true, pebble: 44, amount: 45, isPebblesLacked: true },
  { eventType: 'LIMITED', isGold: true, pebble: 0, amount: 45, isPebblesLacked: true },
  { eventType: FREE, isGold: true, pebble: 0, amount: 0, isPebblesLacked: false },
  { eventType: FREE, isGold: false, pebble: 0, amount: 45, isPebblesLacked: true },
  { eventType: FREE, isGold: true, pebble: null, amount: 0, isPebblesLacked: true },
])('$eventType with $pebble pebbles, gold: $isGold', ({ amount, isPebblesLacked, ...couple }) => {
  expect(objetOffer({ price: 45, ...couple })).toMatchObject({ amount, isPebblesLacked });
});

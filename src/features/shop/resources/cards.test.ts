import { PEBBLE_EXCHANGE_CARDS, type PebbleExchangeCardData, shopUtils } from './cards';

test.each([
  { store: '₩2,900', shown: '2,900원' },
  { store: 'KRW ₩2,900', shown: 'KRW ₩2,900' },
  { store: undefined, shown: '' },
])('the store’s $store reads "$shown"', ({ store, shown }) => {
  const products = store ? [{ productId: 'pack', localizedPrice: store, currency: 'KRW' }] : [];
  expect(shopUtils.getIapProductPrice({ item: { productId: 'pack' }, products })).toBe(shown);
});

test('the server’s exchanges stand in their places, and nothing where it has none', () => {
  const [item] = PEBBLE_EXCHANGE_CARDS as [PebbleExchangeCardData];
  const pebbleProducts = [{ id: 'new', price: 1, pebble: 9 }];
  const show = (itemIndex: number) =>
    shopUtils.getPebbleProductData({ item, itemIndex, pebbleProducts });
  expect(show(0)).toMatchObject({ objectId: 'new', exchangePrice: 1, amount: 9 });
  expect(show(1)).toMatchObject({ objectId: '', exchangePrice: 0, amount: 0 });
  expect(shopUtils.getPebbleProductData({ item, itemIndex: 0, pebbleProducts: [] })).toBe(item);
});

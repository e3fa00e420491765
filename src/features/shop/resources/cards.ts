import type { ImageSourcePropType } from 'react-native';
import { RUBY_PRODUCT } from '#/app/config/constants';
import type { StoreProduct } from '#/platform/purchases';
import { PEBBLE_EXCHANGES, RUBY_PACKS } from '#/rules';
import { IMAGES } from '#/ui/pictures/shop';
import { commonUtils } from '#/utils/commonUtils';

export type RubyPackCardData = {
  itemImage: ImageSourcePropType;
  resourceImage: ImageSourcePropType;
  /** In the phone's store. */
  productId: string;
  /** In rubies. */
  resourceAmount: number;
  /** Empty until the store has told it. */
  localizedPrice: string;
};

const pack = (itemImage: ImageSourcePropType, productId: string, resourceAmount: number) => ({
  itemImage,
  resourceImage: IMAGES.RUBY,
  productId,
  resourceAmount,
  localizedPrice: '',
});

export const RUBY_PACK_CARDS: readonly RubyPackCardData[] = [
  pack(IMAGES.RUBY_PACK_SMALL, RUBY_PRODUCT.PACK_SMALL, RUBY_PACKS.gem_pack_small),
  pack(IMAGES.RUBY_PACK_MEDIUM, RUBY_PRODUCT.PACK_MEDIUM, RUBY_PACKS.gem_pack_medium),
  pack(IMAGES.RUBY_PACK_LARGE, RUBY_PRODUCT.PACK_LARGE, RUBY_PACKS.gem_pack_large),
];

export type PebbleExchangeCardData = {
  itemImage: ImageSourcePropType;
  resourceImage: ImageSourcePropType;
  /** In rubies. */
  exchangePrice: number;
  /** In pebbles. */
  amount: number;
  /** Of the server's exchange; empty without one. */
  objectId: string;
};

const EXCHANGE_IMAGES = [
  IMAGES.PEBBLE_EXCHANGE_PACK_SMALL,
  IMAGES.PEBBLE_EXCHANGE_PACK_MEDIUM,
  IMAGES.PEBBLE_EXCHANGE_PACK_LARGE,
];

export const PEBBLE_EXCHANGE_CARDS: readonly PebbleExchangeCardData[] = PEBBLE_EXCHANGES.map(
  ({ rubies, pebbles }, index) => ({
    itemImage: EXCHANGE_IMAGES[index] as ImageSourcePropType,
    resourceImage: IMAGES.PEBBLE,
    exchangePrice: rubies,
    amount: pebbles,
    objectId: '',
  }),
);

/** The price as it is shown; empty while the store hasn't told it. */
const getIapProductPrice = ({
  item,
  products,
}: {
  item: { productId: string };
  products?: readonly StoreProduct[];
}) => {
  const product = products?.find(({ productId }) => productId === item.productId);
  return product ? commonUtils.convertCurrency(product.localizedPrice) : '';
};

type PebbleProduct = { readonly id: string; readonly price: number; readonly pebble: number };

/** The server's exchange stands on the card of its place. */
const getPebbleProductData = ({
  item,
  itemIndex,
  pebbleProducts,
}: {
  item: PebbleExchangeCardData;
  itemIndex: number;
  pebbleProducts?: readonly PebbleProduct[];
}): PebbleExchangeCardData => {
  if (!pebbleProducts?.length) return item;
  const { id = '', price = 0, pebble = 0 } = pebbleProducts[itemIndex] ?? {};
  return { ...item, objectId: id, exchangePrice: price, amount: pebble };
};

export const shopUtils = { getIapProductPrice, getPebbleProductData };

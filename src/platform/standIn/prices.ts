import { device } from '#/platform/device';

type Price = { localizedPrice: string; currency: string };

const inDollars = {
  gem_pack_small: '$1.99',
  gem_pack_medium: '$3.99',
  gem_pack_large: '$6.99',
  premium_gold: '$5.99',
};
type Prices = { currency: string; prices: typeof inDollars };

const euros: Prices = {
  currency: 'EUR',
  prices: {
    gem_pack_small: '1,99\u00a0€',
    gem_pack_medium: '3,99\u00a0€',
    gem_pack_large: '6,99\u00a0€',
    premium_gold: '5,99\u00a0€',
  },
};

/** By the phone's language, which stands in for the country of its store. */
const countries: Record<string, Prices> = {
  de: euros,
  es: euros,
  fr: euros,
  ko: {
    currency: 'KRW',
    prices: {
      gem_pack_small: '₩2,900',
      gem_pack_medium: '₩5,500',
      gem_pack_large: '₩9,900',
      premium_gold: '₩8,800',
    },
  },
  ja: {
    currency: 'JPY',
    prices: {
      gem_pack_small: '¥300',
      gem_pack_medium: '¥600',
      gem_pack_large: '¥1,000',
      premium_gold: '¥900',
    },
  },
};

/** Undefined for what the store doesn't sell. */
export const priceOf = (productId: string): Price | undefined => {
  const { currency, prices } = countries[device.languageCode] ?? {
    currency: 'USD',
    prices: inDollars,
  };
  const name = productId.slice(productId.lastIndexOf('.') + 1);
  const localizedPrice = new Map(Object.entries(prices)).get(name);
  return localizedPrice ? { localizedPrice, currency } : undefined;
};

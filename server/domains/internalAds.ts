/*
 * Answers the ad query with a single banner built from the locale, without reading any stored ads.
 */
import { houseBannerTitles } from '../content/houseBanner.ts';
import { connection } from '../frame/paging.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import { coupleOf, type Language } from './caller.ts';

export const resolvers = {
  Query: {
    /** One house banner, which speaks the couple's language and never ends. */
    internalAds(_, { input }: Input<{ locale?: Language | null }>, context) {
      // The couple is looked up only when the input brings no locale, and its own language then
      // decides title and picture.
      const locale = input.locale ?? coupleOf(context).locale;
      return connection([
        {
          id: locale,
          locale,
          title: houseBannerTitles[locale],
          imageUrl: `${context.origin}/upload/ad/shop/${locale}.png`,
          url: 'pairlo://interior',
          forAll: true,
        },
      ]);
    },
  },
} satisfies Resolvers;

/*
 * Puts the ruby packs above the pebble exchanges in one scroll view and shows a skeleton until
 * both can be drawn. The two query references are obtained in `Resources` and handed down, and
 * each section reads its own with `usePreloadedQuery`, which may suspend up to the boundary in
 * `MineralTabOrganizer`.
 */
import { useTranslation } from 'react-i18next';
import type { PurchasePebbleProductsQuery } from '#/__generated__/PurchasePebbleProductsQuery.graphql';
import type { PurchaseRubyProductsQuery } from '#/__generated__/PurchaseRubyProductsQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { ShopTabScrollView } from '#/features/shop/ShopTabScrollView';
import {
  purchasePebbleProductsQuery,
  purchaseRubyProductsQuery,
} from '#/operations/purchase/Purchase';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { PebbleExchanges } from './PebbleExchanges';
import { RubyPacks } from './RubyPacks';
import { RubyTabSkeleton } from './RubyTabSkeleton';

/** Sells rubies for money, and pebbles for rubies. */
export function MineralTabOrganizer() {
  return (
    <SuspenseOrganizer fallback={<Skeleton />}>
      <Resources />
    </SuspenseOrganizer>
  );
}

function Resources() {
  const rubies = useLoadedQuery<PurchaseRubyProductsQuery>(purchaseRubyProductsQuery, {});
  const pebbles = useLoadedQuery<PurchasePebbleProductsQuery>(purchasePebbleProductsQuery, {});
  // A reference that isn't there yet doesn't suspend, so the boundary wouldn't step in. The same
  // skeleton is drawn by hand, and both waits look alike.
  if (!rubies || !pebbles) return <Skeleton />;
  return (
    <OpacityAnimatedView>
      <ShopTabScrollView>
        <RubyPacks query={rubies} />
        <PebbleExchanges query={pebbles} />
      </ShopTabScrollView>
    </OpacityAnimatedView>
  );
}

/**
 * Uses the same two titles as the loaded sections, so the headings keep their text when the
 * products arrive.
 */
function Skeleton() {
  const { t } = useTranslation();
  return (
    <RubyTabSkeleton buySectionTitle={t('common.gem')} exchangeSectionTitle={t('common.pebble')} />
  );
}

import { Suspense, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { ShopPageTabName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { GoldOffer } from '#/features/purse/GoldOffer';
import { PurseHeader } from '#/features/purse/PurseHeader';
import { RewardAdOrganizer } from '#/features/rewards/RewardAdOrganizer';
import { HEADER_HEIGHT } from '#/ui/layout';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { useSized } from '#/ui/theme/useSized';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { StyleTabOrganizer } from './deco/StyleTabOrganizer';
import { InternalAdOrganizer } from './InternalAdOrganizer';
import { ItemTabOrganizer } from './items/ItemTabOrganizer';
import { MineralTabOrganizer } from './resources/MineralTabOrganizer';
import { useShopTab } from './useShopTab';

const TABS = [ShopPageTabName.STYLE, ShopPageTabName.ITEM, ShopPageTabName.MINERAL];

export function ShopPage() {
  const { t } = useTranslation();
  const { tab, turnTo } = useShopTab();
  const index = TABS.indexOf(tab);
  const onTurn = (next: number) => turnTo(TABS[next] ?? tab);

  useEffect(() => {
    track(EventKey.SHOP_PAGEVIEW, { tab_type: index });
  }, [index]);

  return (
    <BackgroundImageView>
      <PurseHeader />
      <Suspense fallback={<View style={styles.freePebbles} />}>
        <FreePebbles />
      </Suspense>
      <InternalAdOrganizer />
      <TabTitles
        titles={[t('cashShop.decoTab'), t('cashShop.itemTab'), t('cashShop.cashTab')]}
        index={index}
        onTurn={onTurn}
      />
      <SwipedTabs index={index} onTurn={onTurn} isLazy>
        <StyleTabOrganizer />
        <ItemTabOrganizer />
        <MineralTabOrganizer />
      </SwipedTabs>
      <GoldOffer />
      {Platform.OS === 'ios' && <LeftEdge />}
    </BackgroundImageView>
  );
}

function FreePebbles() {
  useCouple();
  return <RewardAdOrganizer currentScreen="ShopPage" />;
}

/** Keeps the tabs from taking the swipe that closes the page. */
function LeftEdge() {
  const sized = useSized();
  const top = useSafeAreaInsets().top + HEADER_HEIGHT;
  return <View style={[styles.edge, { top, width: sized(30) }]} />;
}

const styles = {
  freePebbles: { height: 64 },
  edge: { position: 'absolute', left: 0, bottom: 0, zIndex: 10 },
} as const;

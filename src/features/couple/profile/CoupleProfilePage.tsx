import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { ScreenName, ShopPageTabName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { MineralMainHeader } from '#/features/purse/MineralMainHeader';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { ICONS } from '#/ui/pictures/icons';
import { SettingList } from '#/ui/rows/SettingList';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { CoupleSign } from './CoupleSign';
import { GoldStrip } from './GoldStrip';
import { MenuPanel } from './MenuPanel';
import { useEntries } from './useEntries';

/** The sign at the couple's own front door, and the way to everything about the two. */
export function CoupleProfilePage() {
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SuspenseOrganizer>
        <CoupleProfileOrganizer />
      </SuspenseOrganizer>
    </BackgroundImageView>
  );
}

function CoupleProfileOrganizer() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const couple = useCouple();
  const { locale } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const isPremiumCouple = useGlobalStore((state) => state.isPremiumCouple);
  const { isKinlogRenewalAvailable, isLegacyKinlogTester } = useNewFeature().newFeaturesAvailable;
  const hasKinlogTab = isKinlogRenewalAvailable || isLegacyKinlogTester;
  const { notice, entries } = useEntries({ locale, hasKinlogTab });
  useEffect(() => track(EventKey.SETTING_TAP_PAGEVIEW), []);

  const openShop = (tab: ShopPageTabName) =>
    navigation.dispatch(push(ScreenName.SHOP_PAGE, { tab }));
  const openGold = () =>
    navigation.navigate(ScreenName.GOLD_PURCHASE_PAGE, { isDiscountMode: false });

  return (
    <>
      <MineralMainHeader
        couple={couple}
        onPressPebbleBox={() => openShop(ShopPageTabName.ITEM)}
        onPressRubyBox={() => openShop(ShopPageTabName.MINERAL)}
        rightThirdIcon={{
          source: ICONS.SETTING,
          label: t('settings.systemSection'),
          onPress() {
            track(EventKey.SETTING_DETAIL_ENTER);
            navigation.navigate(ScreenName.SETTING_PAGE);
          },
        }}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <CoupleSign
          couple={couple}
          onPressGold={isPremiumCouple ? openGold : undefined}
          onPressCouple={() => {
            track(EventKey.COUPLE_SETTING_ENTER);
            navigation.navigate(ScreenName.COUPLE_INFO_PAGE);
          }}
        />
        <MenuPanel hasKinlogTab={hasKinlogTab} onPressNotice={notice.onPress} />
        <SettingList items={entries} scrollEnabled={false} style={styles.entries} />
      </ScrollView>
      {!isPremiumCouple && <GoldStrip onPress={openGold} />}
    </>
  );
}

const styles = {
  page: { paddingBottom: 80 },
  entries: { marginTop: 4 },
} as const;

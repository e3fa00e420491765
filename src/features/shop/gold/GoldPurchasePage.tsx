import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { PurchaseMembershipProductQuery } from '#/__generated__/PurchaseMembershipProductQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { couple_MeAndPartnerFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { purchaseMembershipProductQuery } from '#/operations/purchase/Purchase';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { Picture } from '#/ui/views/Picture';
import { benefits } from './benefits';
import { GoldFooter } from './GoldFooter';
import { IconButtonListItem } from './IconButtonListItem';

/** What gold brings to both, what it costs, and who has given it. */
export function GoldPurchasePage() {
  const navigation = useNavigation();
  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <View style={styles.page}>
        <SuspenseOrganizer>
          <Loader />
        </SuspenseOrganizer>
      </View>
    </LeavablePage>
  );
}

function Loader() {
  const query = useLoadedQuery<PurchaseMembershipProductQuery>(purchaseMembershipProductQuery, {});
  return query && <Gold query={query} />;
}

function Gold({ query }: { query: PreloadedQuery<PurchaseMembershipProductQuery> }) {
  const { t } = useTranslation();
  const { mono800 } = usePairloTheme().theme.main.colors;
  const { bottom } = useSafeAreaInsets();
  const { coupleLocale, isPremiumCouple } = useGlobalStore();
  const { goldMembershipProduct } = usePreloadedQuery<PurchaseMembershipProductQuery>(
    purchaseMembershipProductQuery,
    query,
  );
  const { status, goldMembershipBuyer } = useFragment<Couple_MeAndPartnerFragment$key>(
    couple_MeAndPartnerFragment,
    useCouple(),
  );
  const buyer = getNickname(goldMembershipBuyer);

  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: isPremiumCouple ? bottom + 20 : 20 }}
      >
        <View style={styles.stage}>
          <Picture source={IMAGES.TIME_PATCH} style={styles.patch} />
          <Picture source={IMAGES.PAIRLO_GOLD} style={styles.gold} />
        </View>
        <Typography variant="title3Bold" role="heading" style={styles.title}>
          {t(isPremiumCouple ? 'sp0801.pairloPremium' : 'sp1001.title')}
        </Typography>
        <View style={styles.benefits}>
          {benefits.map(({ icon, title, description, isColoured }) => (
            <IconButtonListItem
              key={title}
              icon={icon}
              tintColor={isColoured ? undefined : mono800}
              title={t(title)}
              description={t(description)}
              locale={coupleLocale}
            />
          ))}
        </View>
        {buyer ? (
          <View style={styles.buyer}>
            <Typography variant="body1Bold">{t('sp1003.buyer')}</Typography>
            <Typography variant="title3Bold">{buyer}</Typography>
          </View>
        ) : null}
      </ScrollView>
      {goldMembershipProduct && (
        <GoldFooter membership={goldMembershipProduct} isConnected={status === 'CONNECTED'} />
      )}
    </>
  );
}

const styles = {
  page: { flex: 1 },
  stage: { alignItems: 'center', paddingTop: 6 },
  patch: { position: 'absolute', top: 14, width: 280, height: 150 },
  gold: { width: 160, height: 160 },
  title: { marginTop: 6, marginBottom: 18 },
  benefits: { gap: 14, paddingHorizontal: 20 },
  buyer: { marginTop: 12, gap: 4 },
} as const;

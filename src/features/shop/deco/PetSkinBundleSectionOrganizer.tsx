import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PetSkinBundlesQuery } from '#/__generated__/PetSkinBundlesQuery.graphql';
import { PET_SKIN_LINKS } from '#/app/config/constants';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { ListTitle } from '#/features/shop/ListTitle';
import { petSkinBundlesQuery } from '#/operations/petSkinBundle/PetSkinBundle';
import { openLink } from '#/platform/links';
import { IconButton } from '#/ui/buttons/IconButton';
import { ICONS } from '#/ui/pictures/icons';
import { PetSkinBundleBanner } from './PetSkinBundleBanner';

/** The wardrobes on sale. */
export function PetSkinBundleSectionOrganizer({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { petSkinBundles } = useLazyLoadQuery<PetSkinBundlesQuery>(petSkinBundlesQuery, {});
  return (
    <View style={style}>
      <ListTitle
        title={t('itemShop.petSkinBundleTitle')}
        renderRightElement={() => (
          <IconButton
            source={ICONS.INFO}
            aria-label={t('petSkin.howItWorks')}
            onPress={() => {
              openLink(PET_SKIN_LINKS.TUTORIAL[coupleLocale === 'ja' ? 'ja' : 'ko']);
            }}
          />
        )}
        style={styles.title}
      />
      <View style={styles.banners}>
        {petSkinBundles?.edges.map(
          ({ node }, at) =>
            node && (
              <PetSkinBundleBanner
                // biome-ignore lint/suspicious/noArrayIndexKey: the answer's order is the display order
                key={at}
                fragmentKey={node}
                onPress={(bundleId) =>
                  navigation.navigate(ScreenName.PET_SKIN_SHOP_PAGE, {
                    prevPage: ScreenName.SHOP_PAGE,
                    bundleId,
                  })
                }
              />
            ),
        )}
      </View>
    </View>
  );
}

const styles = {
  title: { marginTop: 8, marginBottom: 4 },
  banners: { alignItems: 'center', gap: 10 },
} as const;

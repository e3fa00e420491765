import { useTranslation } from 'react-i18next';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { ABTestVariantType } from '#/app/flags/keys';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { RecommendedObjetSectionOrganizer } from '#/features/shop/recommended/RecommendedObjetSectionOrganizer';
import { useGlobalABTest } from '#/features/shop/recommended/useGlobalABTest';
import { ShopTabScrollView } from '#/features/shop/ShopTabScrollView';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { ObjetThemeSection } from './ObjetThemeSection';
import { PetSkinBundleSectionOrganizer } from './PetSkinBundleSectionOrganizer';
import { StyleTabSkeleton } from './StyleTabSkeleton';

/** The shop window of the pet's room and wardrobe. */
export function StyleTabOrganizer() {
  const { t } = useTranslation();
  const { isPetSkinAvailable } = useNewFeature().newFeaturesAvailable;
  const { shopObjetCurationTestType } = useGlobalABTest();
  return (
    <SuspenseOrganizer
      fallback={
        <StyleTabSkeleton
          petSkinSectionTitle={t('itemShop.petSkinBundleTitle')}
          objetSectionTitle={t('sp1101.petSpaceSectionItem')}
          shouldHidePetSkinSection={!isPetSkinAvailable}
        />
      }
    >
      <OpacityAnimatedView>
        <ShopTabScrollView>
          {shopObjetCurationTestType !== ABTestVariantType.A && (
            <RecommendedObjetSectionOrganizer />
          )}
          {isPetSkinAvailable && <PetSkinBundleSectionOrganizer />}
          <ObjetThemeSection />
        </ShopTabScrollView>
      </OpacityAnimatedView>
    </SuspenseOrganizer>
  );
}

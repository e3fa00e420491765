import { ABTestVariantType, ABTestVariationKey } from '#/app/flags/keys';
import { useVariation } from '#/platform/experiments';

/** Variant A of an experiment is the app without it. */
export const useGlobalABTest = () => {
  const isCurated = useVariation(ABTestVariationKey.ShopObjetCuration) === ABTestVariantType.B;
  return { shopObjetCurationTestType: isCurated ? ABTestVariantType.B : ABTestVariantType.A };
};

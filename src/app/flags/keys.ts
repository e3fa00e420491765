/** Numbers of the A/B-testing service. */
export const FeatureFlagKey = {
  PetSkin: 7,
  Dormant: 11,
  KinlogRenewal: 13,
  Bookmark: 15,
  OpGiftEventItem: 16,
  KinlogPhoto: 17,
} as const;

/**
 * `as const` keeps the literal types, so that a wrong key or value fails to compile where one of
 * these is asked for.
 */
export const ABTestVariationKey = { ShopObjetCuration: 30 } as const;
export const ABTestVariantType = { A: 'A', B: 'B' } as const;

export const RemoteConfigKey = {
  VERSION_MANAGER: 'VERSION_MANAGER',
  FALLBACK_AD: 'FALLBACK_AD',
} as const;

import backgroundPetskinBTier from '#/assets/images/backgroundPetskinBTier.png';
import backgroundPetskinBundleBanner from '#/assets/images/backgroundPetskinBundleBanner.png';
import backgroundPetskinSTier from '#/assets/images/backgroundPetskinSTier.png';
import labelDiscount from '#/assets/images/labelDiscount.png';
import petskinBundleComplete from '#/assets/images/petskinBundleComplete.png';
import petskinDefaultItem from '#/assets/images/petskinDefaultItem.png';
import petskinGachaKey from '#/assets/images/petskinGachaKey.png';
import petskinOwnedMark from '#/assets/images/petskinOwnedMark.png';
import petskinTierBadgeA from '#/assets/images/petskinTierBadgeA.png';
import petskinTierBadgeS from '#/assets/images/petskinTierBadgeS.png';
import petSkinBackgroundB from '#/assets/images/sprites/petSkinBackgroundB.png';
import petSkinBackgroundS from '#/assets/images/sprites/petSkinBackgroundS.png';
import petSkinGachaLoading from '#/assets/images/sprites/petSkinGachaLoading.png';
import petSkinGachaPending from '#/assets/images/sprites/petSkinGachaPending.png';
import petSkinGachaProgressB from '#/assets/images/sprites/petSkinGachaProgressB.png';
import petSkinGachaProgressS from '#/assets/images/sprites/petSkinGachaProgressS.png';
import { IMAGES as SHARED } from './images';
import { sheet, upTo } from './sheet';

/** The pet's outfits. */
export const IMAGES = {
  ...SHARED,
  /** 360 × 87 */
  BACKGROUND_PETSKIN_BUNDLE_BANNER: backgroundPetskinBundleBanner,
  /** 92 × 123 */
  BACKGROUND_PETSKIN_B_TIER: backgroundPetskinBTier,
  /** 92 × 123 */
  BACKGROUND_PETSKIN_S_TIER: backgroundPetskinSTier,
  /** 65 × 65 */
  LABEL_DISCOUNT: labelDiscount,
  /** 34 × 34 */
  PETSKIN_OWNED_MARK: petskinOwnedMark,
  /** 50 × 50 */
  PETSKIN_TIER_BADGE_S: petskinTierBadgeS,
  /** 50 × 50 */
  PETSKIN_TIER_BADGE_A: petskinTierBadgeA,
  /** 90 × 90 */
  PETSKIN_GACHA_KEY: petskinGachaKey,
  /** 340 × 220 */
  PETSKIN_BUNDLE_COMPLETE: petskinBundleComplete,
  /** 48 × 48 */
  PETSKIN_DEFAULT_ITEM: petskinDefaultItem,
};

/** Drawing an outfit, 375 × 380; after its reveal it goes on with "loop". */
export const PET_SKIN_SPRITES = {
  PET_SKIN_GACHA_PENDING: sheet(petSkinGachaPending, 3, 3, { basic: upTo(3) }),
  PET_SKIN_GACHA_LOADING: sheet(petSkinGachaLoading, 4, 6, { basic: [0, 1, 2, 3, 2, 1, 0] }),
  PET_SKIN_GACHA_PROGRESS_B: sheet(petSkinGachaProgressB, 12, 7, {
    basic: [0, 1, 2, 3, 3, 4, 5, 6, 7, 8, 9, 10, 11],
    loop: [9, 10, 11],
  }),
  PET_SKIN_GACHA_PROGRESS_S: sheet(petSkinGachaProgressS, 11, 14, {
    basic: [0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 7, 7, 8, 8, 9, 9, 9, 10],
    loop: [8, 9, 10],
  }),
  /** 300 × 300, behind the new outfit. */
  PET_SKIN_BACKGROUND_B: sheet(petSkinBackgroundB, 3, 3, { basic: upTo(3) }),
  PET_SKIN_BACKGROUND_S: sheet(petSkinBackgroundS, 3, 3, { basic: upTo(3) }),
};

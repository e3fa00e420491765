/*
 * Gathers the switches for the current user in one object: those of the experiments platform,
 * looked up by number, and one that depends on the couple's language.
 */
import { KINLOG_SUPPORTED_LANGUAGES } from '#/app/config/constants';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useFeatureFlag } from '#/platform/experiments';
import { FeatureFlagKey } from './keys';

/** What is switched on for this user. */
export const useNewFeature = () => {
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  // These hooks run in the same order on every render, as React demands, so none may move behind a
  // condition. The object is new each time.
  return {
    newFeaturesAvailable: {
      isPetSkinAvailable: useFeatureFlag(FeatureFlagKey.PetSkin),
      isDormantAvailable: useFeatureFlag(FeatureFlagKey.Dormant),
      isKinlogRenewalAvailable: useFeatureFlag(FeatureFlagKey.KinlogRenewal),
      isBookmarkAvailable: useFeatureFlag(FeatureFlagKey.Bookmark),
      isOpGiftEventItemFeature: useFeatureFlag(FeatureFlagKey.OpGiftEventItem),
      isKinlogPhotoAvailable: useFeatureFlag(FeatureFlagKey.KinlogPhoto),
      isLegacyKinlogTester: KINLOG_SUPPORTED_LANGUAGES.includes(coupleLocale),
    },
  };
};

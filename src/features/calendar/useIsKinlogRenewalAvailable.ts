import { useNewFeature } from '#/app/flags/useNewFeature';

/** Chooses between entries with a timeline and the older calendar of schedules. */
export const useIsKinlogRenewalAvailable = () => {
  const { isKinlogRenewalAvailable } = useNewFeature().newFeaturesAvailable;
  return { isKinlogRenewalAvailable };
};

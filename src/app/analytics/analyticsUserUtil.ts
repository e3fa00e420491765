/*
 * Applies a changed user id to the named analytics services, then one property and one event where
 * they are given. The id is awaited before the other two start. For a couple the same steps run
 * twice, one person after the other.
 */
import {
  type AnalyticsClient,
  type AnalyticsEvent,
  type AnalyticsUserProperty,
  analyticsHub,
} from './analyticsHub';

export type UserModifications = {
  userId: string;
  userProperty?: AnalyticsUserProperty;
  trackEvent?: AnalyticsEvent;
};

const updateUser = async ({
  userModifications: { userId, userProperty, trackEvent },
  clients,
}: {
  userModifications: UserModifications;
  clients: readonly AnalyticsClient[];
}) => {
  // If a service fails to take the id, this throws, and neither the property nor the event goes
  // out.
  await analyticsHub.updateUserId({ userId, clients });
  if (userProperty) analyticsHub.updateUserProperty({ property: userProperty, clients });
  if (trackEvent) analyticsHub.track({ event: trackEvent, clients });
};

export const analyticsUserUtil = {
  updateUser,

  /** The partner first, so that the user's own id is the one that stays. */
  async updateUserAndPartnerModifications({
    userModifications,
    partnerModifications,
    clients,
  }: {
    userModifications: UserModifications;
    partnerModifications: UserModifications;
    clients: readonly AnalyticsClient[];
  }) {
    await updateUser({ userModifications: partnerModifications, clients });
    await updateUser({ userModifications, clients });
  },
};

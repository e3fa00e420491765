/*
 * Sends a waiting user to one of two pages. A complete invitation, with both code and nickname,
 * wins at once and ends the effect. Otherwise the stored fresh flag is used up, the sign-up is
 * attributed to the provider, and a short timer opens the connect page if the flag was set.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AirbridgeStandardEventKey } from '#/app/analytics/eventNames';
import { trackAttribution } from '#/app/analytics/track';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { ScreenName } from '#/app/routes/routeNames';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

const CONNECT_AFTER_MS = 100;

/** Leads somebody who has just signed up, or holds an invitation, to where two people connect. */
export const useConnectionStart = (isWaiting: boolean, provider: string) => {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isWaiting) return;
    const { coupleCode, opponentNickname } = InvitationLinkUtil.getInvitationInfo();
    if (coupleCode && opponentNickname) {
      navigation.navigate(ScreenName.INVITATION_PAGE);
      return;
    }
    // Must be read before the delete below; the timer fires later and relies on this copy.
    const isFresh = keyValueStorage.getBoolean(STORAGE.IS_FRESH_COUPLE);
    const timer = setTimeout(() => {
      if (isFresh) navigation.navigate(ScreenName.COUPLE_CONNECT_PAGE);
    }, CONNECT_AFTER_MS);
    keyValueStorage.delete(STORAGE.IS_FRESH_COUPLE);
    trackAttribution(AirbridgeStandardEventKey.USER_SIGNUP, { action: provider });
    // Leaving the page or ceasing to wait within the 100 ms cancels the navigation.
    return () => clearTimeout(timer);
  }, [isWaiting, provider, navigation]);
};

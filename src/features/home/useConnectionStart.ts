import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { analyticsHub } from '../../app/analytics/analyticsHub';
import { Airbridge } from '../../app/analytics/clients';
import { AirbridgeStandardEventKey } from '../../app/analytics/eventNames';
import { InvitationLinkUtil } from '../../app/invitation/InvitationLinkUtil';
import { ScreenName } from '../../app/routes/routeNames';
import { keyValueStorage } from '../../storage/keyValueStorage';
import { STORAGE } from '../../storage/storageKeys';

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
    const isFresh = keyValueStorage.getBoolean(STORAGE.IS_FRESH_COUPLE);
    const timer = setTimeout(() => {
      if (isFresh) navigation.navigate(ScreenName.COUPLE_CONNECT_PAGE);
    }, CONNECT_AFTER_MS);
    keyValueStorage.delete(STORAGE.IS_FRESH_COUPLE);
    analyticsHub.track({
      event: {
        key: AirbridgeStandardEventKey.USER_SIGNUP,
        airbridgeOptions: { action: provider },
      },
      clients: [Airbridge],
    });
    return () => clearTimeout(timer);
  }, [isWaiting, provider, navigation]);
};

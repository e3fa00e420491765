import { getActionFromState } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { INTERNAL_LINK_DOMAIN } from '#/app/routes/internalLinks';
import { navigationRef } from '#/app/routes/navigationRef';
import { onLink } from '#/platform/links';
import { LINKING_CONFIG, readAddress } from './linking';

/** Opens the app's own links in the browser, where React Navigation follows the address bar alone. */
export const useAppLinks = (isActiveUser: boolean) => {
  useEffect(() => {
    if (!isActiveUser || Platform.OS !== 'web') return;
    return onLink((url) => {
      if (!url.startsWith(INTERNAL_LINK_DOMAIN)) return;
      const state = readAddress(url.replace(INTERNAL_LINK_DOMAIN, '/'), LINKING_CONFIG);
      const action = state && getActionFromState(state, LINKING_CONFIG);
      if (action) navigationRef.dispatch(action);
    });
  }, [isActiveUser]);
};

import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * While `isOpen`, the back button calls `onBack` instead of leaving the page; what was opened last comes first.
 * What lies on a page waits while another page covers that one. A browser's "forward" does nothing meanwhile, unless the
 * page lets it.
 */
export const useBack = (
  isOpen: boolean,
  onBack: () => void,
  _options?: { isForwardFree: boolean },
) => {
  const page = use(NavigationContext);
  const back = useEffectEvent(() => {
    if (page?.isFocused() === false) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => back());
    return () => subscription.remove();
  }, [isOpen]);
};

export const leaveApp = () => BackHandler.exitApp();

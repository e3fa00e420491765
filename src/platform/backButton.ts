import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * While `isOpen`, the back button calls `onBack` instead of leaving the page; what was opened last comes first.
 * A page that takes the button for itself is open only while it has the focus.
 */
export const useBack = (isOpen: boolean, onBack: () => void) => {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
};

export const leaveApp = () => BackHandler.exitApp();

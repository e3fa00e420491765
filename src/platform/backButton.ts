import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** While `isOpen`, the back button calls `onBack` instead of leaving the page: the layer opened last comes first. */
export const useBack = (isOpen: boolean, onBack: () => void) => {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
};

/** Navigates from a press that also closes a layer: once the browser's history has followed. */
export const afterLayers = (go: () => void) => {
  go();
};

export const leaveApp = () => BackHandler.exitApp();

/*
 * Waits until the page is in front and has a pending purchase in its params, then clears the param
 * and hands the purchase to finish.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { StorePurchase } from '#/platform/purchases';

/** Takes over, once, a purchase that another page has found unfinished. */
export const usePendingPurchase = (
  pendingPurchase: StorePurchase | undefined,
  finish: (purchase: StorePurchase) => void,
) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const take = useEffectEvent((purchase: StorePurchase) => {
    // Cleared before the work starts, so that coming back into focus doesn't take the same
    // purchase again.
    navigation.setParams({ pendingPurchase: undefined });
    finish(purchase);
  });
  useEffect(() => {
    if (isFocused && pendingPurchase) take(pendingPurchase);
  }, [isFocused, pendingPurchase]);
};

import { type NavigationAction, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Gives a dispatch that waits as long as others lie above this page, which a message may have opened. */
export const useOnceInSight = () => {
  const navigation = useNavigation();
  const isInSight = useIsFocused();
  const [action, dispatch] = useState<NavigationAction>();
  useEffect(() => {
    if (action && isInSight) navigation.dispatch(action);
  }, [action, isInSight, navigation]);
  return dispatch;
};

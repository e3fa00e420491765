import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppState } from '#/app/hooks/useAppState';
import { push } from '#/platform/push';
import { pushPermission } from './pushPermission';

type Options = {
  /** Until the phone has answered. */
  initially: boolean;
  onChecked?: (isGranted: boolean) => void;
};

/** Whether the phone lets Pairlo notify, looked up whenever the page or the app comes into sight. */
export const useNotificationPermission = ({ initially, onChecked }: Options) => {
  const [isGranted, setIsGranted] = useState(initially);

  const check = async () => {
    const permission = await push.getPermission().catch(() => undefined);
    if (!permission) return;
    setIsGranted(permission === 'granted');
    onChecked?.(permission === 'granted');
  };
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(check);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
  useAppState({ onForeground: check });

  const openSettings = async () => {
    await pushPermission.openNotificationSettings();
    await check();
  };
  return { isGranted, openSettings };
};

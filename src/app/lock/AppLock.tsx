import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useAppState } from '../hooks/useAppState';
import { type PasswordAuthHandle, PasswordAuthOrganizer } from './PasswordAuthOrganizer';
import { usePassword } from './PasswordProvider';
import { useLockCode } from './useLockCode';

/** Asks for the lock code at the app's start and after each trip to the background. */
export function AppLock() {
  const pad = useRef<PasswordAuthHandle>(null);
  const { isLock, isSkip, setIsLock } = usePassword();
  const [hasLockCode] = useLockCode();

  const coverStart = useEffectEvent(() => {
    if (hasLockCode && isLock) pad.current?.open();
  });
  // Before the first painting, so that nobody sees what lies below.
  useLayoutEffect(() => coverStart(), []);

  useAppState({
    onBackground() {
      if (isSkip || !hasLockCode || isLock) return;
      setIsLock(true);
      pad.current?.open();
    },
  });
  return <PasswordAuthOrganizer ref={pad} mode="check" />;
}

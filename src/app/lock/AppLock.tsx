import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useAppState } from '#/app/hooks/useAppState';
import { type PasswordAuthHandle, PasswordAuthOrganizer } from './PasswordAuthOrganizer';
import { useLockCode } from './useLockCode';
import { useLockStore } from './useLockStore';

/** Asks for the lock code at the app's start and after each trip to the background. */
export function AppLock() {
  const pad = useRef<PasswordAuthHandle>(null);
  const [hasLockCode] = useLockCode();

  const coverStart = useEffectEvent(() => {
    if (hasLockCode && useLockStore.getState().isLock) pad.current?.open();
  });
  // Before the first painting, so that nobody sees what lies below.
  useLayoutEffect(() => coverStart(), []);

  useAppState({
    onBackground() {
      // As they are now: a share sheet may open before the next drawing.
      const { isLock, isSkip, setIsLock } = useLockStore.getState();
      if (isSkip || !hasLockCode || isLock) return;
      setIsLock(true);
      pad.current?.open();
    },
  });
  return <PasswordAuthOrganizer ref={pad} mode="check" />;
}

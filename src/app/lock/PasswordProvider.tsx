/*
 * Hands the lock store down through a context and lifts the lock when there is no lock code.
 */
import { type ReactNode, useEffect } from 'react';
import { useBack } from '#/platform/backButton';
import { commonUtils } from '#/utils/commonUtils';
import { useLockCode } from './useLockCode';
import { type LockStore, useLockStore } from './useLockStore';

const [usePassword, Provider] = commonUtils.createCtx<LockStore>();

export { usePassword };

export function PasswordProvider({ children }: { children: ReactNode }) {
  const lock = useLockStore();
  const { isLock, setIsLock } = lock;
  const [hasLockCode] = useLockCode();

  // Removed in the settings, or with the session: nobody could enter it any more.
  useEffect(() => {
    // Runs on mounting too, so a lock without a code doesn't outlast the start.
    if (!hasLockCode) setIsLock(false);
  }, [hasLockCode, setIsLock]);

  // While locked, going back meets a handler that does nothing.
  useBack(isLock, () => {});
  return <Provider value={lock}>{children}</Provider>;
}

/*
 * Subscribes once, on mounting, to the platform's app state, hands each change to the callbacks of
 * the latest drawing and keeps it as React state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type AppStateName, appState } from '#/platform/appState';

type Callbacks = {
  onChange?: (state: AppStateName) => void;
  onForeground?: () => void;
  onBackground?: () => void;
};

/** The app's last state, and callbacks for its way to the background and back. */
export const useAppState = ({ onChange, onForeground, onBackground }: Callbacks = {}) => {
  const [held, setHeld] = useState(appState.current);

  const onStateChange = useEffectEvent((state: AppStateName) => {
    // A repeated "background" is passed over once the first has been drawn; "active" has no such
    // guard.
    if (state === 'active') onForeground?.();
    else if (state === 'background' && held !== 'background') onBackground?.();
    setHeld(state);
    onChange?.(state);
  });
  useEffect(() => appState.subscribe((state) => onStateChange(state)), []);

  return { appState: held };
};

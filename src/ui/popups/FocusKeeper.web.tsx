/*
 * Wraps popup content in a dialog box that takes the focus on mounting, holds Tab inside and
 * answers Escape.
 */
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { useNoEarlyPress } from '#/platform/earlyPress';
import { keepTabInside, useFocusReturn } from '#/platform/focus';
import type { FocusKeeperProps } from './FocusKeeper';

/** Keeps the keyboard's focus inside a popup, and gives it back when the popup closes. */
export function FocusKeeper({ label, onEscape, style, children }: FocusKeeperProps) {
  const box = useRef<HostInstance>(null);
  useNoEarlyPress(box);
  useFocusReturn();
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    // A child that has the focus already, such as an autofocused field, keeps it.
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  }, []);

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key === 'Escape' && onEscape) {
      // Without this, an enclosing key handler would see the same Escape too.
      event.stopPropagation();
      onEscape();
    }
    keepTabInside(event);
  };

  // With tabIndex -1 the box can be focused from code, as the effect does, yet isn't a Tab stop.
  const keyboard = { onKeyDown, tabIndex: -1 } as object;
  return (
    <View ref={box} role="dialog" aria-modal aria-label={label} {...keyboard} style={style}>
      {children}
    </View>
  );
}

import type { ReactNode } from 'react';
import { Platform, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { holdByKey } from './holdByKey';

export type TouchableProps = Omit<TouchableOpacityProps, 'hitSlop'> & {
  /** How far around its edges it reacts, too. */
  hitSlop?: number;
  children?: ReactNode;
};

/** What every button stands on: it dims at the first touch and reacts around its edges. */
export function Touchable({ hitSlop = 0, children, ...props }: TouchableProps) {
  const { disabled, onPress, onLongPress } = props;
  return (
    <TouchableOpacity
      {...(onLongPress && !disabled && holdByKey(onLongPress as () => void, Boolean(onPress)))}
      accessibilityRole="button"
      activeOpacity={0.8}
      delayPressIn={0}
      hitSlop={hitSlop}
      {...props}
    >
      {Platform.OS === 'web' && hitSlop > 0 && !disabled && (
        <View style={{ position: 'absolute', inset: -hitSlop }} />
      )}
      {children}
    </TouchableOpacity>
  );
}

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Above everything else, the app's own popups included; lets touches through where it draws nothing. */
export function OnTop({ children }: { children: ReactNode }) {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  );
}

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';

/** A sheet of the screens' own paper, as large as what is on it. */
export function Paper({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View style={[styles.sheet, style]}>
      <Picture
        source={IMAGES.BACKGROUND}
        resizeMode="repeat"
        style={[StyleSheet.absoluteFill, styles.tiles]}
      />
      {children}
    </View>
  );
}

const styles = {
  sheet: { overflow: 'hidden' },
  tiles: { width: 'auto', height: 'auto' },
} as const;

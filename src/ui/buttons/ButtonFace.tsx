import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from '#/ui/views/Picture';

type Props = {
  source: ImageSourcePropType;
  tintColor: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A drawn face, stretched to its button and recoloured whole. */
export function ButtonFace({ source, tintColor, style, children }: Props) {
  return (
    <View style={[styles.row, style]}>
      <Picture
        source={source}
        tintColor={tintColor}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.face]}
      />
      {children}
    </View>
  );
}

const styles = {
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  face: { width: '100%', height: '100%' },
} as const;

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '#/ui/views/Picture';

type Props = { url: string; isGrayscaled?: boolean; label?: string; style?: StyleProp<ViewStyle> };

/** What one of the two has photographed. It fills its box. */
export function Photo({ url, isGrayscaled = false, label, style }: Props) {
  return (
    <View style={[styles.photo, style]}>
      <Picture source={{ uri: url }} label={label} style={styles.fill} />
      {isGrayscaled && <View style={[StyleSheet.absoluteFill, styles.grey]} />}
    </View>
  );
}

const styles = {
  photo: { overflow: 'hidden', isolation: 'isolate' },
  fill: { width: '100%', height: '100%' },
  // Takes the colour out of what lies below. Phones have no filter that does.
  grey: { backgroundColor: 'white', mixBlendMode: 'saturation' },
} as const;

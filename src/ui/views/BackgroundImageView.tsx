import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { ALL_EDGES } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/images';
import { OnPaper } from './onPaper';
import { Picture, type PictureProps } from './Picture';

type Props = {
  source?: ImageSourcePropType;
  resizeMode?: PictureProps['resizeMode'];
  edges?: readonly Edge[];
  /** Height left empty above the content. */
  headerHeight?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

const isAndroid = Platform.OS === 'android';

/** The paper that every page lies on, with the safe area inside. */
export function BackgroundImageView({
  source = isAndroid ? IMAGES.BACKGROUND_ANDROID : IMAGES.BACKGROUND,
  resizeMode = isAndroid ? 'cover' : 'repeat',
  edges = ALL_EDGES,
  headerHeight = 0,
  style,
  imageStyle,
  children,
}: Props) {
  return (
    <View style={[styles.fill, style]}>
      <Picture
        source={source}
        resizeMode={resizeMode}
        style={[StyleSheet.absoluteFill, styles.picture, imageStyle]}
      />
      <SafeAreaView edges={edges} style={styles.fill}>
        {headerHeight > 0 && <View style={{ height: headerHeight }} />}
        <OnPaper value>{children}</OnPaper>
      </SafeAreaView>
    </View>
  );
}

const styles = {
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
} as const;

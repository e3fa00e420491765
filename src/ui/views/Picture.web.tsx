import { type ImageURISource, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureProps } from './Picture';

/** The bundler gives a picture's address and size, other callers the address alone. */
const pictureOf = (source: PictureProps['source']): ImageURISource =>
  typeof source === 'object' ? (source as ImageURISource) : {};

const SIZES = { contain: 'contain', cover: 'cover', stretch: '100% 100%' };
const FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** Plain elements instead of react-native-web's `Image`, which draws twice and tints with a filter. */
export function Picture({
  source,
  resizeMode = 'cover',
  tintColor,
  label,
  onLoad,
  style,
}: PictureProps) {
  const { uri, width, height } = pictureOf(source);
  const size = { width, height };
  const box = StyleSheet.flatten([size, style]) as ViewStyle;
  const name = label ? ({ role: 'img', 'aria-label': label } as const) : undefined;
  if (!uri) return <View {...name} style={box} />;

  if (resizeMode === 'repeat') {
    // The bundler names the coarse file alone; tiles have a fine one beside it.
    const fine = uri.replace(/\.\w+$/, '@3x$&');
    const tile = {
      backgroundImage: `image-set(url("${uri}") 1x, url("${fine}") 3x)`,
      backgroundSize: `${width}px ${height}px`,
    };
    return <View style={[box, tile as ViewStyle]} />;
  }
  if (tintColor) {
    const mask = {
      backgroundColor: tintColor,
      maskImage: `url("${uri}")`,
      maskSize: SIZES[resizeMode],
      maskPosition: 'center',
      maskRepeat: 'no-repeat',
    };
    return <View {...name} style={[box, mask]} />;
  }
  return (
    <View style={box}>
      <img
        src={uri}
        alt={label ?? ''}
        draggable={false}
        onLoad={onLoad}
        style={{ width: '100%', height: '100%', objectFit: FITS[resizeMode] }}
      />
    </View>
  );
}

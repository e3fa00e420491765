import { PixelRatio, Platform } from 'react-native';

/** A size of the 375-wide design on this phone, on whole units. */
export const getRelativeSize = (value: number, scale: number) => {
  const size = Math.round(PixelRatio.roundToNearestPixel(value * scale));
  return Platform.OS === 'android' ? size - 1 : size;
};

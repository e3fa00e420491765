import type { ImageSourcePropType } from 'react-native';

/** A phone build carries its pictures in the app itself. */
export const prefetchPicture = (_picture: ImageSourcePropType) => {};

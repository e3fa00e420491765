import { Image, type ImageSourcePropType } from 'react-native';

/** A phone build carries the app's own pictures in itself: only the server's have to be fetched. */
export const prefetchPicture = (picture: ImageSourcePropType) => {
  if (typeof picture === 'object' && 'uri' in picture && picture.uri)
    Image.prefetch(picture.uri).catch(() => {});
};

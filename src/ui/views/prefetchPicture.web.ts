import type { ImageSourcePropType } from 'react-native';

/** For a picture that must show without a connection: the browser keeps what it has fetched once. */
export const prefetchPicture = (picture: ImageSourcePropType) => {
  new Image().src = (picture as { uri: string }).uri;
};

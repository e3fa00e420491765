import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export type PictureProps = {
  source?: ImageSourcePropType;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'repeat';
  /** Recolours the whole picture: only its transparency counts. */
  tintColor?: string;
  /** For screen readers; a picture without one is decoration. */
  label?: string;
  onLoad?: () => void;
  /** With a size: the files hold three pixels for each unit. */
  style: StyleProp<ImageStyle>;
};

export function Picture({ label, ...props }: PictureProps) {
  return <Image accessibilityLabel={label} accessible={Boolean(label)} {...props} />;
}

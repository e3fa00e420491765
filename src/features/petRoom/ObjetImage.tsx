import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { getRelativeSize } from '../../ui/theme/getRelativeSize';
import { useRelativeSize } from '../../ui/theme/useRelativeSize';
import { Picture } from '../../ui/views/Picture';
import { type SpriteDetail, SpriteObjet } from './PetSpaceObjet';

const DEFAULT_SIZE = 150;

export type ObjetSource = { image?: ImageSourcePropType; sprite?: SpriteDetail };

type Props = {
  source: ObjetSource;
  width?: number;
  height?: number;
  shouldPlaySpriteImage?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A piece of furniture by itself, in lists and popups. */
export function ObjetImage({ source, height, shouldPlaySpriteImage, style, ...props }: Props) {
  const { scale } = useRelativeSize();
  const width = getRelativeSize(props.width || DEFAULT_SIZE, scale);
  const boxHeight = getRelativeSize(height || DEFAULT_SIZE, scale);
  const { image, sprite } = source;
  return (
    <View style={[styles.box, { width, height: boxHeight }, style]}>
      {image && (
        <Picture source={image} resizeMode="contain" style={{ width, height: boxHeight }} />
      )}
      {sprite && (
        <SpriteObjet
          sprite={sprite}
          width={width}
          height={height && boxHeight}
          shouldPlaySpriteImage={shouldPlaySpriteImage}
        />
      )}
    </View>
  );
}

const styles = { box: { alignItems: 'center' } } as const;

import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { getRelativeSize } from '#/ui/theme/getRelativeSize';
import { useRelativeSize } from '#/ui/theme/useRelativeSize';
import { Picture } from '#/ui/views/Picture';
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
  // A frame keeps its proportions; only where no height is given may it be higher than the box.
  const ratio = sprite ? (sprite.width / sprite.columns / sprite.height) * sprite.rows : 1;
  const frameWidth = height ? Math.min(width, boxHeight * ratio) : width;
  return (
    <View style={[styles.box, { width, height: boxHeight }, style]}>
      {image && (
        <Picture source={image} resizeMode="contain" style={{ width, height: boxHeight }} />
      )}
      {sprite && (
        <SpriteObjet
          sprite={sprite}
          width={frameWidth}
          height={height && frameWidth / ratio}
          shouldPlaySpriteImage={shouldPlaySpriteImage}
        />
      )}
    </View>
  );
}

const styles = { box: { alignItems: 'center', justifyContent: 'center' } } as const;

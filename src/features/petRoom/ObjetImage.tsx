/*
 * Draws a still image, a sprite or both in a centred box, whose sides are scaled by sized(). The
 * image fills the box by itself, while the sprite's size is worked out from one frame of its
 * sheet.
 */
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSized } from '#/ui/theme/useSized';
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
  const sized = useSized();
  // A width of 0 counts as missing too and becomes 150.
  const width = sized(props.width || DEFAULT_SIZE);
  const boxHeight = sized(height || DEFAULT_SIZE);
  const { image, sprite } = source;
  // A frame keeps its proportions; only where no height is given may it be higher than the box.
  const ratio = sprite ? (sprite.width / sprite.columns / sprite.height) * sprite.rows : 1;
  // A sheet of 1200 by 200 with 4 columns and 1 row has frames of 300 by 200, a ratio of 1.5. In a
  // scaled box of 150 by 80 the frame gets min(150, 120) = 120 in width, and 120 / 1.5 = 80 in
  // height.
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

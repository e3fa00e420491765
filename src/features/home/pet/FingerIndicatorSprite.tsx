import { View } from 'react-native';
import { SPRITE_IMAGES } from '../../../ui/pictures/sprites';
import { LoopingSprite } from '../../../ui/sprites/LoopingSprite';

/** Points at the text below the pet. */
export function FingerIndicatorSprite() {
  return (
    <View pointerEvents="none" style={styles.place}>
      <LoopingSprite sprite={SPRITE_IMAGES.FINGER_INDICATOR} width={85} />
    </View>
  );
}

const styles = { place: { position: 'absolute', right: 0, bottom: 100 } } as const;

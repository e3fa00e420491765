import { useRef } from 'react';
import { View } from 'react-native';
import { LOADING_SPRITES } from '../pictures/sprites';
import { SpriteSheet, type SpriteSheetHandle } from '../sprites/SpriteSheet';

export function LoadingAnimation({ size = 120 }: { size?: number }) {
  const sprite = useRef<SpriteSheetHandle>(null);
  const { indicator1 } = LOADING_SPRITES;
  return (
    <View role="progressbar" style={styles.box}>
      <SpriteSheet
        ref={sprite}
        {...indicator1}
        width={size}
        onLoad={() => sprite.current?.play({ type: 'basic', fps: indicator1.fps, loop: true })}
      />
    </View>
  );
}

const styles = { box: { alignItems: 'center', justifyContent: 'center' } } as const;

import { useRef } from 'react';
import { SPRITE_IMAGES } from '../../../ui/pictures/sprites';
import { SpriteSheet, type SpriteSheetHandle } from '../../../ui/sprites/SpriteSheet';

const { EXPLODING_EFFECT } = SPRITE_IMAGES;

export function PetEvolutionProceedingTemplate({ onFinish }: { onFinish: () => void }) {
  const player = useRef<SpriteSheetHandle>(null);
  return (
    <SpriteSheet
      ref={player}
      {...EXPLODING_EFFECT}
      width={300}
      onLoad={() => player.current?.play({ type: 'basic', fps: EXPLODING_EFFECT.fps, onFinish })}
      style={styles.effect}
    />
  );
}

const styles = { effect: { marginBottom: 120 } } as const;

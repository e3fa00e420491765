import { useEffect, useEffectEvent, useRef } from 'react';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';

const { EXPLODING_EFFECT } = SPRITE_IMAGES;

/** Nobody can go back from here, so the scene goes on even if its picture can't be loaded. */
const LONGEST_MS = 3000;

export function PetEvolutionProceedingTemplate({ onFinish }: { onFinish: () => void }) {
  const player = useRef<SpriteSheetHandle>(null);
  const goOn = useEffectEvent(onFinish);
  useEffect(() => {
    const timer = setTimeout(() => goOn(), LONGEST_MS);
    return () => clearTimeout(timer);
  }, []);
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

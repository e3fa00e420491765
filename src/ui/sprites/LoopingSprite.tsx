import { useRef } from 'react';
import { type SpriteRecord, SpriteSheet, type SpriteSheetHandle } from './SpriteSheet';

type Props = { sprite: SpriteRecord; width: number; onLoad?: () => void };

/** Plays a sheet's first animation again and again, from the moment it is there. */
export function LoopingSprite({ sprite, width, onLoad }: Props) {
  const sheet = useRef<SpriteSheetHandle>(null);
  const [type = ''] = Object.keys(sprite.animations);
  return (
    <SpriteSheet
      {...sprite}
      ref={sheet}
      width={width}
      onLoad={() => {
        sheet.current?.play({ type, fps: sprite.fps, loop: true });
        onLoad?.();
      }}
    />
  );
}

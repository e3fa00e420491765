import { useRef } from 'react';
import {
  type SpriteRecord,
  SpriteSheet,
  type SpriteSheetHandle,
} from '../../../ui/sprites/SpriteSheet';

type Props = { sprite: SpriteRecord; width: number };

/** Plays a sheet's "basic" animation from the moment it is there. */
export function LoopingSprite({ sprite, width }: Props) {
  const sheet = useRef<SpriteSheetHandle>(null);
  return (
    <SpriteSheet
      {...sprite}
      ref={sheet}
      width={width}
      onLoad={() => sheet.current?.play({ type: 'basic', fps: sprite.fps, loop: true })}
    />
  );
}
